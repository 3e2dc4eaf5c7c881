import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { customerSupportStore } from '@/features/menu/public/support/customerSupportStore';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';
import type { Quay } from '../quays/Quay';

/** Lets the traveller tell customer service that a quay is not as the app says. */
export function QuayAccessibilityFeedback({ quay }: { quay: Quay }) {
  const { actions, selectors } = useService(customerSupportStore);
  const whatsApp = useAppSelector(selectors.whatsAppContactMethod);
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.refreshContactMethods()), [dispatch, actions]);

  if (!whatsApp) return null;
  return (
    <PressableWithOnPressedStyle
      onPress={() => openChat(whatsApp.openUrl, quay)}
      onPressedStyle={styles.pressed}
      testID="quay-feedback"
    >
      <Card padding={styleConsts.spacing12} style={styles.row}>
        <BoxCenteredIcon
          icon={Icons.whatsAppColored}
          fill={Colors.accessGreen}
          iconScale={0.9}
          style={iconSizeStyles.extraLarge}
          testID="menu-button-icon-left"
        />
        <Text variant="paragraphBold" style={flexStyles.flex1}>
          {i18n.stopwise.quayAccessibility.feedback.button.text}
        </Text>
        <BoxCenteredIcon
          icon={Icons.chevronRight}
          fill={Colors.squidInk}
          iconScale={0.48}
          style={iconSizeStyles.extraLarge}
          testID="menu-button-icon-right"
        />
      </Card>
    </PressableWithOnPressedStyle>
  );
}

async function openChat(address: string, { name, id }: Quay): Promise<void> {
  const { initialText, quayId, error } = i18n.stopwise.quayAccessibility.feedback.whatsApp;
  const message = `${initialText} '${name}' (${quayId} ${id}): `;
  const isOpened = await openAddress(`${address}?text=${encodeURIComponent(message)}`);
  if (!isOpened) showAlert('', error);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  pressed: { opacity: 0.6 },
});
