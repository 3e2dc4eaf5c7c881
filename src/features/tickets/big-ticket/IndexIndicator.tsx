/*
 * Tells the position of a ticket within its group twice, in words and as a row of dots, both from
 * the same index.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  /**
   * Counts from zero: 1 with three items reads as 2 out of 3 and fills the second dot.
   */
  currentIndex: number;
  numberOfItems: number;
  testID?: string;
}

/** Which of a group's tickets this is: "2 out of 3", and a dot for each. */
export function IndexIndicator({ currentIndex, numberOfItems, testID }: Props) {
  return (
    <View style={styles.block} testID={testID}>
      <Text>
        <Text variant="paragraphBold">{currentIndex + 1}</Text> {i18n.shop.ticketCarousel.indexIndicator}{' '}
        {numberOfItems}
      </Text>
      <View style={styles.dots}>
        {Array.from({ length: numberOfItems }, (_, index) => (
          <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
        ))}
      </View>
    </View>
  );
}

/**
 * A dot takes 15 across: 10 of its own and a margin of 2.5 on each side. Twenty need 300, so a
 * large group wraps onto another row instead of running off the paper.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  dot: { width: 10, height: 10, margin: 2.5, borderRadius: 5, borderWidth: 1, borderColor: Colors.squidInk },
  current: { backgroundColor: Colors.squidInk },
});
