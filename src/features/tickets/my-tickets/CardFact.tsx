import { StyleSheet, View } from 'react-native';
import { Fonts } from '@/design-system/typography/Fonts';
import { Text } from '@/design-system/typography/Text';

/** A line of small print at the bottom of a ticket card. */
export function CardFact({ label, value }: { label: string; value: string | number }) {
  return (
    <View style={styles.line}>
      <Text variant="navbar">{label}:</Text>
      <Text variant="navbar" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 4 },
  value: { flexShrink: 1, fontFamily: Fonts.default },
});
