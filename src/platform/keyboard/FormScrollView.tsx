import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

/** Room for the field's frame and for an error below it. */
const belowCaret = 56;

/** Keeps the field that is typed in above the keyboard, and lets a button act at the first tap. */
export function FormScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={belowCaret}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
