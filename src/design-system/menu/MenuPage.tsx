import type { PropsWithChildren } from 'react';
import { ScrollViewScreen } from '../screens/ScrollViewScreen';
import { Text } from '../typography/Text';
import { menuStyles } from './menuStyles';

export function MenuPage({ heading, children }: PropsWithChildren<{ heading: string }>) {
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <Text variant="heading3" accessibilityRole="header" style={menuStyles.heading}>
        {heading}
      </Text>
      {children}
    </ScrollViewScreen>
  );
}
