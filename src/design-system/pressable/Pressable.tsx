import type { Ref } from 'react';
import type { PressableProps as PlatformPressableProps, View } from 'react-native';
import { spokenLanguage } from '@/platform/page-language/pageLanguage';
import { PlatformPressable } from '@/platform/pressable/PlatformPressable';

export interface PressableProps extends PlatformPressableProps {
  ref?: Ref<View>;
}

export function Pressable({ accessibilityRole = 'button', ...rest }: PressableProps) {
  return <PlatformPressable {...spokenLanguage()} accessibilityRole={accessibilityRole} {...rest} />;
}
