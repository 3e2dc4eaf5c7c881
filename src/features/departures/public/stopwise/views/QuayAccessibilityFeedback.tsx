/*
 * Shows a pressable card that starts a WhatsApp message about one quay. The hook supplies the
 * function that sends it, and the card hands that function a text naming the quay along with the
 * text for an error. Without such a function, the component renders nothing.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { useWhatsAppMessage } from '@/features/menu/public/support/useWhatsAppMessage';
import { i18n } from '@/localisation/v2/i18n';
import type { Quay } from '../quays/Quay';

/** Lets the traveller tell customer service that a quay is not as the app says. */
export function QuayAccessibilityFeedback({ quay }: { quay: Quay }) {
  // The hook has to run before the early return, since React needs the same hooks in the same
  // order on every render.
  const sendMessage = useWhatsAppMessage();
  if (!sendMessage) return null;

  const { button, whatsApp } = i18n.stopwise.quayAccessibility.feedback;
  // The ID goes along with the name, so that the quay can be told apart from others with a similar
  // name. The text ends in a colon and a space, so the traveller's own words can follow directly.
  const message = `${whatsApp.initialText} '${quay.name}' (${whatsApp.quayId} ${quay.id}): `;
  return (
    <PressableWithOnPressedStyle
      onPress={() => sendMessage(message, whatsApp.error)}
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
          {button.text}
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

/**
 * The row lets the text between the two icons take up the remaining width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  pressed: { opacity: 0.6 },
});
