import { StyleSheet } from 'react-native';
import { type IconSize, styleConsts } from './styleConsts';

const box = (size: IconSize) => ({ width: styleConsts.icon[size].size, height: styleConsts.icon[size].size });

export const iconSizeStyles = StyleSheet.create({
  extraLarge: box('extraLarge'),
  large: box('large'),
  normal: box('normal'),
  small: box('small'),
  extraSmall: box('extraSmall'),
});
