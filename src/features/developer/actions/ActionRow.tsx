import { MenuButton, type MenuButtonProps } from '@/design-system/menu/MenuButton';

/** A row that acts where it stands, and so has no chevron. */
export function ActionRow(props: MenuButtonProps) {
  return <MenuButton {...props} overrideIconRight="empty" />;
}
