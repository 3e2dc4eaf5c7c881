import type { ScrollViewProps } from 'react-native';

/** For a scroll view that the keyboard covers in part. */
export const hideKeyboardOnDrag: Pick<ScrollViewProps, 'keyboardDismissMode'> = { keyboardDismissMode: 'on-drag' };
