import { type ColorValue, StyleSheet } from 'react-native';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { styleConsts } from '@/design-system/style/styleConsts';

export interface TabBarIconProps {
  icon: IconComponent;
  focused: boolean;
  color: ColorValue;
  size: number;
}

export function TabBarIcon({ icon, focused, color, size }: TabBarIconProps) {
  return <BoxCenteredIcon icon={icon} fill={color} style={[{ width: size, height: size }, focused && styles.raised]} />;
}

const styles = StyleSheet.create({
  raised: { position: 'absolute', bottom: styleConsts.lineHeight16 + 20 },
});
