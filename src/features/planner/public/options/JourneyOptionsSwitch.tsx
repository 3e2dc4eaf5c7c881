import { Colors } from '@/design-system/colors/Colors';
import { Switch } from '@/design-system/form/Switch';
import { OptionRow } from './OptionRow';

interface JourneyOptionsSwitchProps {
  testID: string;
  title: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export function JourneyOptionsSwitch({ title, ...control }: JourneyOptionsSwitchProps) {
  return (
    <OptionRow title={title}>
      <Switch
        {...control}
        accessibilityLabel={title}
        trackColor={{ false: Colors.dolphinGrey, true: Colors.squidInk }}
        ios_backgroundColor={control.value ? Colors.squidInk : Colors.grey}
      />
    </OptionRow>
  );
}
