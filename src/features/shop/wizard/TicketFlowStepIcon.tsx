/*
 * Draws one step of the wizard as a circle, with its number or, when completed, a checkmark. The
 * state sets the colours, the label and the testID, and the presence of onPress decides whether it
 * is a button or an image.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';

/**
 * Literal numbers, which let StepBar build keys such as "step2" that the compiler can check.
 */
export type StepNumber = 1 | 2 | 3;

interface Props {
  stepNumber: StepNumber;
  state: 'future' | 'active' | 'complete';
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/**
 * The middle part of the testID: completed step 1 becomes "ticket-flow-icon-completedStep1".
 */
const keys = { future: 'step', active: 'activeStep', complete: 'completedStep' };

export function TicketFlowStepIcon({ stepNumber, state, style, onPress }: Props) {
  const isFuture = state === 'future';
  // Shared by both forms below. In the style the caller's entry comes last, so its size wins.
  const drawing = {
    accessibilityLabel: formatString(i18n.shop.multiTicketing.modal.stepIcon[state], { stepNumber }),
    style: [styles.circle, !isFuture && styles.filled, style],
    testID: `ticket-flow-icon-${keys[state]}${stepNumber}`,
    children:
      state === 'complete' ? (
        <Icons.checkmark fill={Colors.white} style={iconSizeStyles.small} />
      ) : (
        <Text variant="labelBold" color={isFuture ? Colors.deepOcean : Colors.white} maxFontSizeMultiplier={1}>
          {stepNumber}
        </Text>
      ),
  };
  // Without accessible, a screen reader could read the bare number and not the label.
  return onPress ? (
    <Pressable {...drawing} onPress={onPress} hitSlop={6} />
  ) : (
    <View {...drawing} accessible accessibilityRole="image" />
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 16, backgroundColor: Colors.clearBlue },
  filled: { backgroundColor: Colors.deepOcean },
});
