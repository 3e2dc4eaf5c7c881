/*
 * Shows where the visitor is in the wizard, as a row of numbered icons split around the current
 * step. Those before it can be pressed to go back, and the current one has its title beside it.
 * After a line come the steps ahead, or the cart icon on the last step. The step comes from the
 * caller, and a press only reports the wanted one through onBackTo.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { type StepNumber, TicketFlowStepIcon } from './TicketFlowStepIcon';

interface Props {
  step: StepNumber;
  isStep3Enabled: boolean;
  onBackTo: (step: StepNumber) => void;
}

/** The steps that are done, this one with its title, and what is still to come: steps, or else the cart. */
export function StepBar({ step, isStep3Enabled, onBackTo }: Props) {
  // Without step 3, step 2 is the last: the row then reads 1, 2 with its title, line, cart. With
  // it, step 2 is followed by a 3 and the cart waits until step 3.
  const steps: StepNumber[] = isStep3Enabled ? [1, 2, 3] : [1, 2];
  const toCome = steps.filter((one) => one > step);
  const size = deviceDimensions().isShorterDevice ? iconSizeStyles.large : iconSizeStyles.extraLarge;
  // Only the completed icons get an onPress, so there is no way to skip ahead from here. The title
  // may shrink, which keeps a long one from pushing the icons out of the row.
  return (
    <View style={styles.bar} testID={`step${step}`}>
      {steps
        .filter((one) => one < step)
        .map((one) => (
          <TicketFlowStepIcon key={one} stepNumber={one} state="complete" style={size} onPress={() => onBackTo(one)} />
        ))}
      <TicketFlowStepIcon stepNumber={step} state="active" style={size} />
      <Text variant="heading5" accessibilityRole="header" maxFontSizeMultiplier={1.3} style={flexStyles.shrink1}>
        {i18n.shop.multiTicketing.modal[`step${step}`].ticketStepDescription}
      </Text>
      <View style={styles.line} />
      {toCome.map((one) => (
        <TicketFlowStepIcon key={one} stepNumber={one} state="future" style={size} />
      ))}
      {toCome.length === 0 && <Icons.shoppingCart fill={Colors.deepOcean} style={iconSizeStyles.large} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing16,
    backgroundColor: Colors.white,
  },
  line: { flex: 1, height: 2, backgroundColor: Colors.heavenBlue },
});
