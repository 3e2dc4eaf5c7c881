/*
 * Draws the localised word for "new" in bold pink, as an extra beside a menu row's label.
 */
import { Colors } from '@/design-system/colors/Colors';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

export function NewHighlight() {
  return (
    <Text variant="paragraphBold" color={Colors.ovPayPink}>
      {i18n.menu.newHighlight.text}
    </Text>
  );
}
