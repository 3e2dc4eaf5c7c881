/*
 * Lays out a label and its value at opposite ends of one line, on a tinted background if it is a
 * deadline.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Fonts } from '@/design-system/typography/Fonts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  label: string;
  value: string | number;
  /** What it costs money to overlook stands out. */
  isDeadline?: boolean;
}

/** A line of small print at the bottom of a ticket card. */
export function CardFact({ label, value, isDeadline }: Props) {
  return (
    <View style={[styles.line, isDeadline && styles.deadline]}>
      <Text variant="navbar">{label}:</Text>
      <Text variant="navbar" style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The deadline's negative margin cancels its left padding, so its label still lines up with those
 * of the other facts while the tint sticks out. A value too long to fit beside its label wraps to
 * the next line, and shrinks to the card's width there.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 4 },
  deadline: {
    marginLeft: -styleConsts.spacing8,
    paddingVertical: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius4,
    backgroundColor: Colors.clearBlue,
  },
  value: { flexShrink: 1, fontFamily: Fonts.default },
});
