/*
 * Shows one journey option as a switch row; the caller holds the value and hears of changes
 * through `onValueChange`.
 */
import { Colors } from '@/design-system/colors/Colors';
import { SwitchRow } from '@/design-system/form/SwitchRow';

interface JourneyOptionsSwitchProps {
  testID: string;
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export function JourneyOptionsSwitch({ title, ...control }: JourneyOptionsSwitchProps) {
  return <SwitchRow label={title} color={Colors.squidInk} {...control} />;
}
