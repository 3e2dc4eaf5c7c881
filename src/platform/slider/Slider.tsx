import NativeSlider from '@react-native-community/slider';
import type { ColorValue } from 'react-native';
import { Adjustable } from '../adjustable/Adjustable';

export interface SliderProps {
  value: number;
  minimumValue: number;
  maximumValue: number;
  /** At each step while the thumb moves. */
  onValueChange: (value: number) => void;
  /** Once, when it is let go. */
  onSlidingComplete: (value: number) => void;
  color: ColorValue;
  accessibilityLabel: string;
  /** The value as a screen reader says it. */
  valueText: string;
  testID?: string;
}

/** Chooses a whole number; a tap on the track moves the thumb there. */
export function Slider({ color, valueText, ...slider }: SliderProps) {
  const { value, minimumValue, maximumValue, onValueChange, onSlidingComplete } = slider;

  // A screen reader's step is a whole gesture, and the native sliders don't report its end.
  const step = (change: number) => {
    const next = Math.min(Math.max(value + change, minimumValue), maximumValue);
    onValueChange(next);
    onSlidingComplete(next);
  };

  return (
    <Adjustable
      accessibilityLabel={slider.accessibilityLabel}
      value={{ min: minimumValue, max: maximumValue, now: value, text: valueText }}
      onStep={step}
    >
      <NativeSlider
        {...slider}
        step={1}
        tapToSeek
        minimumTrackTintColor={color as string}
        thumbTintColor={color as string}
        importantForAccessibility="no-hide-descendants"
        style={{ height: 44 }}
      />
    </Adjustable>
  );
}
