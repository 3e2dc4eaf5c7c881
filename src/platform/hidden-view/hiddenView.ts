import type { ViewStyle } from 'react-native';

/** For a view that stays laid out behind another. Phones take such views off the screen by themselves. */
export const hiddenView: ViewStyle = {};
