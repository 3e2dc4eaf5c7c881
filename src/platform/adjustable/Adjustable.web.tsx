import type { KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { AdjustableProps } from './Adjustable';

const directions: Record<string, 1 | -1> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

export function Adjustable({ accessibilityLabel, value, onStep, ...view }: AdjustableProps) {
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    if (!direction) return;
    event.preventDefault();
    onStep(direction);
  };

  return (
    <View
      {...view}
      role="slider"
      tabIndex={0}
      aria-label={accessibilityLabel}
      aria-valuemin={value.min}
      aria-valuemax={value.max}
      aria-valuenow={value.now}
      aria-valuetext={value.text}
      {...{ onKeyDown, 'aria-orientation': 'vertical' }}
    />
  );
}
