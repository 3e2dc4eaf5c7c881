import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { flexStyles } from '../style/flexStyles';
import type { IconComponent } from './IconComponent';

export interface BoxCenteredIconProps {
  icon: IconComponent;
  fill?: ColorValue;
  /** Edge of the drawing as a part of the box. */
  iconScale?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const usualScale = 5 / 6;

export function BoxCenteredIcon({ icon: Icon, fill, iconScale = usualScale, style, testID }: BoxCenteredIconProps) {
  const edge = `${iconScale * 100}%` as const;
  return (
    <View style={[styles.box, style]} testID={testID}>
      <Icon fill={fill} style={{ width: edge, height: edge }} testID="svg-icon" />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...flexStyles.flex0, alignItems: 'center', justifyContent: 'center' },
});
