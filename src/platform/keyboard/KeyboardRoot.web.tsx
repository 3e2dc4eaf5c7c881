import type * as Phone from './KeyboardRoot';

/** A browser makes room for its keyboard by itself. */
export const KeyboardRoot: typeof Phone.KeyboardRoot = ({ children }) => children;
