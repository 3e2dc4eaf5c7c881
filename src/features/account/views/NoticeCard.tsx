/*
 * Shows one centred bold sentence in an account card and leaves room below it for optional
 * children, which the card's own gap keeps apart from it.
 */
import type { ReactNode } from 'react';
import { Card } from '@/design-system/cards/Card';
import { Text } from '@/design-system/typography/Text';
import { accountStyles } from './accountStyles';

/** Says that there is nothing to list. */
export function NoticeCard({ text, testID, children }: { text: string; testID?: string; children?: ReactNode }) {
  return (
    <Card style={accountStyles.card} testID={testID}>
      <Text variant="paragraphBold" align="center">
        {text}
      </Text>
      {children}
    </Card>
  );
}
