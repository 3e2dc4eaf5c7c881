import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import { Icons } from '../icons/Icons';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Announcement } from '../typography/Announcement';
import { Text } from '../typography/Text';
import { Card } from './Card';

interface WarningCardProps {
  text: ReactNode;
  /** For a warning that appears while the screen is in use: a screen reader says it at once. */
  isAnnounced?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function WarningCard({ text, isAnnounced, style, testID = 'warning-card' }: WarningCardProps) {
  const Wording = isAnnounced ? Announcement : Text;
  return (
    <Card backgroundColor={Colors.lightOrange} style={[styles.card, style]} testID={testID}>
      <BoxCenteredIcon icon={Icons.warningCircle} fill={Colors.superDarkOrange} style={iconSizeStyles.normal} />
      {typeof text === 'string' ? (
        <Wording variant="labelBold" color={Colors.superDarkOrange} style={styles.text}>
          {text}
        </Wording>
      ) : (
        text
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12, marginTop: styleConsts.spacing8 },
  text: { flexShrink: 1, minWidth: 0 },
});
