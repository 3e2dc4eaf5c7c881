import type { SwitchProps } from 'react-native';
import { PlatformSwitch } from '@/platform/switch/PlatformSwitch';
import { Colors } from '../colors/Colors';

export function Switch(props: SwitchProps) {
  return (
    <PlatformSwitch
      trackColor={{ false: Colors.dolphinGrey, true: Colors.royalBlue }}
      thumbColor={Colors.white}
      ios_backgroundColor={props.value ? Colors.brandBlue : Colors.grey}
      {...props}
    />
  );
}
