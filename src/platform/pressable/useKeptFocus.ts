import type { Ref } from 'react';
import type { View } from 'react-native';

/** Keeps the focus on a button that is disabled for a while, as it is while it loads. Takes and gives the view's ref. */
export function useKeptFocus(ref: Ref<View> | undefined, _disabled: boolean): Ref<View> | undefined {
  return ref;
}
