/*
 * Turns a menu button into a radio choice, with a checkmark on the right when it is chosen.
 */
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton, type MenuButtonProps } from '@/design-system/menu/MenuButton';

/**
 * The caller's props are spread first, so the role, the checked state and the right icon set here
 * win over any that a caller passes.
 */
export function MenuTickButton({ isTicked, ...row }: MenuButtonProps & { isTicked: boolean }) {
  return (
    <MenuButton
      {...row}
      accessibilityRole="radio"
      aria-checked={isTicked}
      overrideIconRight={isTicked ? Icons.checkmark : 'empty'}
      iconRightScale={0.75}
    />
  );
}
