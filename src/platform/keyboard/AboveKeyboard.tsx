import type { ViewProps } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** A view whose content ends where the keyboard begins. Neither phone shrinks the window for it. */
export function AboveKeyboard(props: ViewProps) {
  return <KeyboardAvoidingView {...props} behavior="padding" automaticOffset />;
}
