import type { Ref } from 'react';
import type { PressableProps as PlatformPressableProps, View } from 'react-native';
import { PlatformPressable } from '@/platform/pressable/PlatformPressable';

export interface PressableProps extends PlatformPressableProps {
  ref?: Ref<View>;
}

export function Pressable({ accessibilityRole = 'button', ...rest }: PressableProps) {
  return <PlatformPressable accessibilityRole={accessibilityRole} {...rest} />;
}
