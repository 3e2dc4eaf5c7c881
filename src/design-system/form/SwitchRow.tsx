import { type SwitchProps, View } from 'react-native';
import { Colors } from '../colors/Colors';
import type { IconComponent } from '../icons/IconComponent';
import { flexStyles } from '../style/flexStyles';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { Text } from '../typography/Text';
import { Switch } from './Switch';

interface Props extends Pick<SwitchProps, 'value' | 'onValueChange' | 'testID'> {
  label: string;
  icon?: IconComponent;
  /** Of the track when it is on. */
  color?: string;
}

/** A setting that is on or off: its name, with the switch at the end. */
export function SwitchRow({ label, icon: Icon, color, ...control }: Props) {
  return (
    <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
      {Icon && <Icon fill={Colors.squidInk} style={iconSizeStyles.large} />}
      <Text variant="paragraphBold" aria-hidden style={flexStyles.flex1}>
        {label}
      </Text>
      <Switch
        {...control}
        accessibilityLabel={label}
        {...(color && {
          trackColor: { false: Colors.dolphinGrey, true: color },
          ios_backgroundColor: control.value ? color : Colors.grey,
        })}
      />
    </View>
  );
}
