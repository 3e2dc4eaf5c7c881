import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface IconProps {
  /** The colour to paint the drawing in; pictures with colours of their own keep them. */
  fill?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export type IconComponent = ComponentType<IconProps>;
