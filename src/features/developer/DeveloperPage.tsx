import type { ReactNode } from 'react';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { MenuPage } from '@/design-system/menu/MenuPage';

/** One group of menu rows under a heading. */
export function DeveloperPage({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <MenuPage heading={heading}>
      <MenuButtonGroup>{children}</MenuButtonGroup>
    </MenuPage>
  );
}
