import type { ReactNode } from 'react';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';

/** One group of menu rows under a heading. */
export function DeveloperPage({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <Text variant="heading3" accessibilityRole="header" style={menuStyles.heading}>
        {heading}
      </Text>
      <MenuButtonGroup>{children}</MenuButtonGroup>
    </ScrollViewScreen>
  );
}
