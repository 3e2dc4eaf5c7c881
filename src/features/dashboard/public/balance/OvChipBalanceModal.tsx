/*
 * Puts the balance view in a modal with a title and a close button. It holds no state of its own:
 * `isVisible` is fixed, so the owner shows the modal by rendering it and must stop doing so in
 * `onClose`. The backdrop, the cross and the settings button of the view all end in that callback.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Modal } from '@/design-system/modals/Modal';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { OVBalanceCheckerWidgetView } from './OVBalanceCheckerWidgetView';

/**
 * `onClose` is also handed on as `onGoToSettings`, which runs before the navigation, so the modal
 * doesn't stay open over the settings.
 */
export function OvChipBalanceModal({ onClose }: { onClose: () => void }) {
  const title = i18n.planner.journey.fares.ovChipBalance.balance;
  return (
    <Modal isVisible onBackdropPress={onClose} accessibilityLabel={title} testID="ov-chip-balance-modal">
      <Card backgroundColor={Colors.clearBlue} padding={styleConsts.spacing16} style={flexStyles.gap12}>
        <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.justifySpaceBetween]}>
          <Text variant="heading4" accessibilityRole="header">
            {title}
          </Text>
          <Pressable onPress={onClose} hitSlop={8} accessibilityLabel={i18n.general.close} testID="close-balance-modal">
            <Icons.cross fill={Colors.whaleGrey} style={iconSizeStyles.normal} />
          </Pressable>
        </View>
        <OVBalanceCheckerWidgetView onGoToSettings={onClose} />
      </Card>
    </Modal>
  );
}
