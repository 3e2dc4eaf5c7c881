/*
 * Gives the blocks of the details sheet one look: a blue card with an optional heading above its
 * children, all spaced by the same gap.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

/**
 * The heading is left out only when title is undefined. It is announced as a header, so that
 * screen reader users can jump from card to card.
 */
export function DetailsCard({ title, testID, children }: PropsWithChildren<{ title?: string; testID?: string }>) {
  return (
    <Card backgroundColor={Colors.clearBlue} padding={styleConsts.spacing12} style={styles.card} testID={testID}>
      {title !== undefined && (
        <Text variant="heading5" accessibilityRole="header">
          {title}
        </Text>
      )}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing8 },
});
