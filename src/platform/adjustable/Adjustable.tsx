import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { spokenLanguage } from '../page-language/pageLanguage';

export interface AdjustableProps {
  accessibilityLabel: string;
  value: { min: number; max: number; now: number; text: string };
  /** 1 for up, -1 for down. */
  onStep: (direction: 1 | -1) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** Lets a screen reader, and a browser's arrow keys, do step by step what others do by dragging. */
export function Adjustable({ value, onStep, ...view }: AdjustableProps) {
  return (
    <View
      {...spokenLanguage()}
      {...view}
      accessible
      accessibilityRole="adjustable"
      accessibilityValue={{ text: value.text }}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
    />
  );
}
