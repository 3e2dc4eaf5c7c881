/*
 * Lays out a settings page: a heading, announced as a header by screen readers, above whatever
 * children the caller gives. Both are in one scroll view, so the heading scrolls along with the
 * content.
 */
import type { PropsWithChildren } from 'react';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';

export function SettingsPage({ heading, children }: PropsWithChildren<{ heading: string }>) {
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <Text variant="heading3" accessibilityRole="header" style={menuStyles.heading}>
        {heading}
      </Text>
      {children}
    </ScrollViewScreen>
  );
}
