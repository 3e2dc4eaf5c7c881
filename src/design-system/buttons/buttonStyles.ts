import { StyleSheet } from 'react-native';
import { styleConsts } from '../style/styleConsts';

export type ButtonSize = 'normal' | 'small';

export const baseButtonStyles = StyleSheet.create({
  frame: {
    borderRadius: styleConsts.borderRadius8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  normal: { padding: 16 },
  small: { padding: 12 },
});

export const buttonTextStyles = StyleSheet.create({
  normal: { flexShrink: 1, paddingVertical: 14 },
  small: { flexShrink: 1, paddingVertical: 9 },
});

export const buttonSpinnerStyles = StyleSheet.create({
  /** Over the hidden content, so that a button keeps its size while it loads. */
  centered: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
});
