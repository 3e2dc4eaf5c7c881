import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  title: string;
  /** Cards keep off the screen's edges and off each other; rows don't. */
  holds: 'cards' | 'rows';
  children: ReactNode;
}

/** Nothing, not even its title, while it is empty. */
export function Section({ title, holds, children }: Props) {
  if (Children.count(children) === 0) return null;
  return (
    <>
      <SectionTitle title={title} />
      <View style={holds === 'cards' && styles.cards}>{children}</View>
    </>
  );
}

export function SectionTitle({ title }: { title: string }) {
  return (
    <Text variant="heading4" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: styleConsts.spacing24,
    marginBottom: styleConsts.spacing8,
    marginHorizontal: styleConsts.spacing16,
  },
  cards: { gap: styleConsts.spacing8, marginHorizontal: styleConsts.spacing16 },
});
