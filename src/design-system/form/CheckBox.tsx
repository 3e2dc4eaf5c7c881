import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';

interface CheckBoxProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  boxType?: 'square' | 'circle';
  /** How long the tick takes to bounce in and out, in seconds. */
  animationDuration?: number;
  lineWidth?: number;
  onCheckColor?: ColorValue;
  /** Colour of the box for the checked and the unchecked state. */
  tintColors?: { true?: ColorValue; false?: ColorValue };
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CheckBox({
  value = false,
  onValueChange,
  boxType = 'square',
  animationDuration = 0.2,
  lineWidth = 3,
  onCheckColor = Colors.deepOcean,
  tintColors,
  accessibilityLabel,
  style,
  testID = 'checkbox',
}: CheckBoxProps) {
  const borderColor = tintColors?.[value ? 'true' : 'false'] ?? Colors.deepOcean;
  return (
    <Pressable
      onPress={() => onValueChange?.(!value)}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: value }}
      accessibilityLabel={accessibilityLabel}
      hitSlop={12}
      style={({ pressed }) => [
        styles.box,
        { borderColor, borderWidth: lineWidth * boxScale, borderRadius: boxType === 'circle' ? boxSize / 2 : 4 },
        pressed && styles.pressed,
        style,
      ]}
      testID={testID}
    >
      <Animated.View
        style={{
          transform: [{ scale: value ? 1 : 0 }],
          transitionProperty: 'transform',
          transitionDuration: animationDuration * 1000,
          transitionTimingFunction: bounce,
        }}
      >
        <Icons.checkmark fill={onCheckColor} style={styles.tick} />
      </Animated.View>
    </Pressable>
  );
}

const boxSize = 24;
/** The line width is that of the phones' own check box, which is drawn at three quarters of its size. */
const boxScale = 0.75;
/** Runs past the end and comes back. */
const bounce = cubicBezier(0.34, 1.56, 0.64, 1);

const styles = StyleSheet.create({
  box: { width: boxSize, height: boxSize, margin: 4, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: Colors.heavenBlue },
  tick: { width: 18, height: 18 },
});
