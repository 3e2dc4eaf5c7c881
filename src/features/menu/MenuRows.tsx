/*
 * Turns an array of row descriptions into a menu group, so that a menu can be written as data.
 * Hidden rows are dropped before drawing, and the other props go to the group unchanged.
 */
import type { ReactNode } from 'react';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup, type MenuButtonGroupProps } from '@/design-system/menu/MenuButtonGroup';

export interface MenuRow {
  /**
   * Also serves as the React key, so it must be unique among the shown rows.
   */
  label: string;
  icon: IconComponent;
  open: () => void;
  extraItem?: ReactNode;
  isHidden?: boolean;
}

interface MenuRowsProps extends Omit<MenuButtonGroupProps, 'children'> {
  rows: MenuRow[];
}

/** A group of the menu, from a table of its rows. */
export function MenuRows({ rows, ...group }: MenuRowsProps) {
  return (
    <MenuButtonGroup {...group}>
      {rows
        .filter((row) => !row.isHidden)
        .map(({ label, icon, open, extraItem }) => (
          <MenuButton key={label} label={label} iconLeft={icon} extraItem={extraItem} onPress={open} />
        ))}
    </MenuButtonGroup>
  );
}
