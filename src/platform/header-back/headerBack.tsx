import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** What a screen reader calls the header's way back. Phones have a name of their own for it, in the right language. */
export function headerBack(_name: () => string): Pick<NativeStackNavigationOptions, 'headerLeft'> {
  return {};
}
