import type { ViewStyle } from 'react-native';

/** For a sheet that waits out of sight to be opened. Phones don't reach it there. */
export const closedSheet: ViewStyle = {};
