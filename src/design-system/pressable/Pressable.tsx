import type { Ref } from 'react';
import { Pressable as PlatformPressable, type PressableProps as PlatformPressableProps, type View } from 'react-native';

export interface PressableProps extends PlatformPressableProps {
  ref?: Ref<View>;
}

export function Pressable({ accessibilityRole = 'button', ...rest }: PressableProps) {
  return <PlatformPressable accessibilityRole={accessibilityRole} {...rest} />;
}
