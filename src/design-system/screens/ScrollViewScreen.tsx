import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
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
      <ScrollView contentContainerStyle={contentContainerStyle}>{children}</ScrollView>
    </Screen>
  );
}
