import { Colors } from '../colors/Colors';

export type IconSize = 'extraLarge' | 'large' | 'normal' | 'small' | 'extraSmall';

const icon: Record<IconSize, { size: number; margin: number }> = {
  extraLarge: { size: 32, margin: 16 },
  large: { size: 24, margin: 8 },
  normal: { size: 20, margin: 4 },
  small: { size: 16, margin: 4 },
  extraSmall: { size: 8, margin: 2 },
};

export const styleConsts = {
  borderRadius2: 2,
  borderRadius4: 4,
  borderRadius8: 8,
  borderRadius12: 12,
  borderRadius16: 16,
  spacing4: 4,
  spacing8: 8,
  spacing12: 12,
  spacing16: 16,
  spacing24: 24,
  spacing32: 32,
  spacing48: 48,
  spacing64: 64,
  heading3Spacing: 16,
  lineHeight12: 12,
  lineHeight14: 14,
  lineHeight16: 16,
  lineHeight18: 18,
  lineHeight20: 20,
  lineHeight24: 24,
  lineHeight28: 28,
  lineHeight32: 32,
  lineHeight38: 38,
  lineHeight48: 48,
  icon,
  disabledOpacity: 0.5,
  textFieldHeight: 48,
  navigationBarHeight: 72,
  navigationTabMaxWidth: 80,
  screenBottomPadding: 32,
  bottomSheet: { borderColor: Colors.dolphinGrey, borderWidth: 1, borderRadius: 20 },
} as const;
