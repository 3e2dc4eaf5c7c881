import { useKeptFocus } from '@/platform/pressable/useKeptFocus';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { type ButtonSize, baseButtonStyles } from './buttonStyles';
import { type ButtonVariant, getVariantStyle } from './getVariantStyle';

export interface ButtonProps extends PressableProps {
  variant?: ButtonVariant;
  size?: ButtonSize;
}

/** Small buttons are drawn 38 to 40 high; with this they can be hit as easily as the others. */
const smallButtonHitSlop = 4;

export function Button({ variant = 'primary', size = 'normal', disabled, style, ref, ...rest }: ButtonProps) {
  const view = useKeptFocus(ref, Boolean(disabled));
  return (
    <Pressable
      hitSlop={size === 'small' ? smallButtonHitSlop : undefined}
      {...rest}
      ref={view}
      disabled={disabled || undefined}
      style={(state) => [
        baseButtonStyles.frame,
        baseButtonStyles[size],
        getVariantStyle(variant, state.pressed, Boolean(disabled)),
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
}
