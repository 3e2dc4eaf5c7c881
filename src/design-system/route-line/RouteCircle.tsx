import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';

export type RouteCircleSize = 'large' | 'normal' | 'small';

export const sizeStyles = StyleSheet.create({
  large: { width: 18, height: 18, borderWidth: 4 },
  normal: { width: 14, height: 14, borderWidth: 3 },
  small: { width: 9, height: 9, borderWidth: 2 },
});

export interface RouteCircleProps {
  color: string;
  size?: RouteCircleSize;
  style?: StyleProp<ViewStyle>;
}

export function RouteCircle({ color, size = 'normal', style }: RouteCircleProps) {
  return <View style={[styles.circle, sizeStyles[size], { borderColor: color }, style]} testID="route-circle" />;
}

const styles = StyleSheet.create({
  circle: { borderRadius: 9, backgroundColor: Colors.white },
});
