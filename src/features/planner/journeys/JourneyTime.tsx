import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { formatTime } from './journeyTimes';

interface Props {
  /** "departure" stands out; "arrival" is for whoever reads on. */
  end: 'departure' | 'arrival';
  planned?: string | null;
  real?: string | null;
}

/** The planned time, or the real one beside the planned one struck through. */
export function JourneyTime({ end, planned, real }: Props) {
  const variant = end === 'departure' ? 'heading4' : 'paragraphBold';
  if (!real) {
    return (
      <Text variant={variant} color={end === 'departure' ? Colors.brandBlue : Colors.squidInk} testID={`${end}-time`}>
        {formatTime(planned)}
      </Text>
    );
  }
  return (
    <View style={styles.row}>
      <Text variant="label" style={styles.overtaken} testID={`${end}-time`}>
        {formatTime(planned)}
      </Text>
      <Text variant={variant} color={Colors.warningRed} testID={`${end}-real-time`}>
        {formatTime(real)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing4 },
  overtaken: { color: '#999999', textDecorationLine: 'line-through' },
});
