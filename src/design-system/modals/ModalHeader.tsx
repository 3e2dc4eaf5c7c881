import { type Insets, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import type { IconComponent } from '../icons/IconComponent';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { PreRedesignText } from '../typography/PreRedesignText';
import { ModalHeaderBar } from './ModalHeaderBar';

export interface ModalHeaderProps {
  title: string;
  goBack?: () => void;
  cancel?: () => void;
  testID?: string;
  a11yLabelGoBack?: string;
  a11yLabelCancel?: string;
}

export function ModalHeader({
  title,
  goBack,
  cancel,
  testID,
  a11yLabelGoBack = i18n.general.back,
  a11yLabelCancel = i18n.general.close,
}: ModalHeaderProps) {
  return (
    <ModalHeaderBar testID={testID}>
      <SideArea
        icon={Icons.arrowLeft}
        onPress={goBack}
        accessibilityLabel={a11yLabelGoBack}
        hitSlop={{ right: 8 }}
        style={styles.goBack}
        testID={testID ? `${testID}-modal-go-back-button` : 'modal-go-back-button'}
      />
      <PreRedesignText
        size="semibold"
        color="white"
        align="center"
        spacing="normal"
        numberOfLines={2}
        accessibilityRole="header"
        style={styles.title}
        testID="modal-title"
      >
        {title}
      </PreRedesignText>
      <SideArea
        icon={Icons.cross}
        onPress={cancel}
        accessibilityLabel={a11yLabelCancel}
        hitSlop={{ left: 8 }}
        style={styles.cancel}
        testID="modal-cancel-button"
      />
    </ModalHeaderBar>
  );
}

interface SideAreaProps {
  icon: IconComponent;
  onPress?: () => void;
  accessibilityLabel?: string;
  hitSlop: Insets;
  style: ViewStyle;
  testID: string;
}

/** Without an action it is empty, and only keeps the title in the middle. */
function SideArea({ icon: Icon, onPress, accessibilityLabel, hitSlop, style, testID }: SideAreaProps) {
  if (!onPress) return <View style={styles.side} />;
  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      hitSlop={hitSlop}
      style={({ pressed }) => [styles.side, style, pressed && styles.pressed]}
      testID={testID}
    >
      <Icon fill={PreRedesignColors.white} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  side: { width: '12%', height: '100%', justifyContent: 'center' },
  goBack: { alignItems: 'flex-start', paddingLeft: 10 },
  cancel: { alignItems: 'flex-end', paddingRight: 10 },
  pressed: { opacity: 0.6 },
  picture: { width: 18, height: 18 },
  title: { flexShrink: 1, paddingHorizontal: 6 },
});
