import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Room for the field's frame and for an error below it. */
const belowCaret = 56;

/** Keeps the field that is typed in above the keyboard, and lets a button act at the first tap. */
export function FormScrollView(props: ScrollViewProps) {
  return <KeyboardAwareScrollView bottomOffset={belowCaret} keyboardShouldPersistTaps="handled" {...props} />;
}
