import { Icons } from '@/design-system/icons/Icons';
import { MenuButton, type MenuButtonProps } from '@/design-system/menu/MenuButton';

/** A row that leads out of the app. */
export function ExternalMenuButton(row: MenuButtonProps) {
  return <MenuButton {...row} overrideIconRight={Icons.externalLink} iconRightScale={0.6} />;
}
