import type { ReactNode, Ref } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { FormScrollView } from '@/platform/keyboard/FormScrollView';
import { Screen } from './Screen';

interface ScrollViewScreenProps {
  ref?: Ref<ScrollView>;
  useSafeInset?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  screenStyle?: StyleProp<ViewStyle>;
  /** It holds no control by which a keyboard could scroll it, so it takes the focus itself. */
  isTextOnly?: boolean;
  testID?: string;
  children?: ReactNode;
}

export function ScrollViewScreen({
  ref,
  useSafeInset,
  contentContainerStyle,
  screenStyle,
  isTextOnly,
  testID,
  children,
}: ScrollViewScreenProps) {
  return (
    <Screen useSafeInset={useSafeInset} style={screenStyle} testID={testID}>
      <FormScrollView ref={ref} tabIndex={isTextOnly ? 0 : undefined} contentContainerStyle={contentContainerStyle}>
        {children}
      </FormScrollView>
    </Screen>
  );
}
