import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';

export type ButtonVariant = 'primary' | 'secondary' | 'secondaryInverse' | 'outline';

interface ButtonVariantStyle {
  backgroundColor: string;
  /** Of icon, text and spinner. */
  color: string;
  borderWidth?: number;
  borderColor?: string;
  opacity?: number;
}

const states: Record<ButtonVariant, { normal: ButtonVariantStyle; pressed: ButtonVariantStyle }> = {
  primary: {
    normal: { backgroundColor: Colors.bloodMoon, color: Colors.white },
    pressed: { backgroundColor: Colors.darkOrange, color: Colors.white },
  },
  secondary: {
    normal: { backgroundColor: Colors.squidInk, color: Colors.white },
    pressed: { backgroundColor: Colors.royalBlue, color: Colors.white },
  },
  secondaryInverse: {
    normal: { backgroundColor: Colors.white, color: Colors.squidInk },
    pressed: { backgroundColor: Colors.white, color: Colors.royalBlue },
  },
  outline: {
    normal: { backgroundColor: Colors.white, color: Colors.squidInk, borderWidth: 1, borderColor: Colors.squidInk },
    pressed: { backgroundColor: Colors.white, color: Colors.royalBlue, borderWidth: 1, borderColor: Colors.royalBlue },
  },
};

export function getVariantStyle(variant: ButtonVariant, pressed: boolean, disabled: boolean): ButtonVariantStyle {
  const { normal, pressed: pressedStyle } = states[variant];
  if (pressed) return pressedStyle;
  return disabled ? { ...normal, opacity: styleConsts.disabledOpacity } : normal;
}
