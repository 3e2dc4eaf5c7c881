import { __iconData as arc } from 'lucide-react-native/icons/loader-circle';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { Colors } from '../colors/Colors';
import { lineIcon } from '../icons/lineIcon';
import { iconSizeStyles } from '../style/iconSizeStyles';

export interface SpinnerProps {
  color?: ColorValue;
  size?: 'small' | 'normal';
  style?: StyleProp<ViewStyle>;
}

const Arc = lineIcon(arc);

export function Spinner({ color = Colors.squidInk, size, style }: SpinnerProps) {
  const box = size === 'small' ? iconSizeStyles.small : iconSizeStyles.normal;
  return (
    <View style={[styles.spinner, style]} testID="loading-indicator">
      <Animated.View style={[box, turning]}>
        <Arc fill={color} style={box} testID="loading-indicator-icon" />
      </Animated.View>
    </View>
  );
}

/** One object for every spinner, so that drawing a spinner again doesn't start its turn anew. */
const turning: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '360deg' }] }, to: { transform: [{ rotate: '0deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

const styles = StyleSheet.create({
  spinner: { alignItems: 'center' },
});
