import { Colors } from '@/design-system/colors/Colors';
import { Text, type TextProps } from '@/design-system/typography/Text';

/** What is wrong with a form; a screen reader says it at once. */
export function ErrorText(props: TextProps) {
  return (
    <Text variant="labelBold" color={Colors.warningRed} role="alert" accessibilityLiveRegion="polite" {...props} />
  );
}
