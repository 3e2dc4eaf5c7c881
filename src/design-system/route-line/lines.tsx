import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface LineProps {
  color: string;
  /** Thickness of the line. */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

export function VerticalLine({ color, width = 1, style }: LineProps) {
  return <View style={[styles.line, { width, backgroundColor: color }, style]} testID="vertical-line" />;
}

export interface GradientLineProps extends LineProps {
  gradientColor: string;
  /** The end that has the gradient colour. */
  gradientOrientation?: 'top' | 'bottom';
}

export function VerticalGradientLine({
  color,
  gradientColor,
  gradientOrientation = 'top',
  width = 1,
  style,
}: GradientLineProps) {
  return (
    <LinearGradient
      colors={gradientOrientation === 'top' ? [gradientColor, color] : [color, gradientColor]}
      style={[styles.line, { width }, style]}
      testID="vertical-gradient-line"
    />
  );
}

export function HorizontalLine({ color, width = 1, style }: LineProps) {
  return <View style={[styles.line, { height: width, backgroundColor: color }, style]} testID="horizontal-line" />;
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, flexShrink: 1 },
});
