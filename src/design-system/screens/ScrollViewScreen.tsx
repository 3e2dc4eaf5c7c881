import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FormScrollView } from '@/platform/keyboard/FormScrollView';
import { Screen } from './Screen';

export interface ScrollViewScreenProps {
  useSafeInset?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  screenStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export function ScrollViewScreen({
  useSafeInset,
  contentContainerStyle,
  screenStyle,
  testID,
  children,
}: ScrollViewScreenProps) {
  return (
    <Screen useSafeInset={useSafeInset} style={screenStyle} testID={testID}>
      <FormScrollView contentContainerStyle={contentContainerStyle}>{children}</FormScrollView>
    </Screen>
  );
}
