import type { ViewStyle } from 'react-native';

/** For a view that cuts off what lies beyond its edges. */
export const clippedView: ViewStyle = { overflow: 'hidden' };
