import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import { Icons } from '../icons/Icons';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';
import { Card } from './Card';

interface WarningCardProps {
  text: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function WarningCard({ text, style, testID = 'warning-card' }: WarningCardProps) {
  return (
    <Card backgroundColor={Colors.lightOrange} style={[styles.card, style]} testID={testID}>
      <BoxCenteredIcon icon={Icons.warningCircle} fill={Colors.superDarkOrange} style={iconSizeStyles.normal} />
      {typeof text === 'string' ? (
        <Text variant="labelBold" color={Colors.superDarkOrange} style={styles.text}>
          {text}
        </Text>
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
