import type * as Phone from './hideKeyboardOnDrag';

/** In a browser every scrolling would count as a drag, also that which follows a key. */
export const hideKeyboardOnDrag: typeof Phone.hideKeyboardOnDrag = {};
