import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { Text } from '@/design-system/typography/Text';
import type { LegEnd } from '../legs/mapToLegProps';

interface Props {
  end: LegEnd;
  isCancelled: boolean;
  /** For the ends of the whole journey. */
  isAccented: boolean;
}

export function LegTime({ end: { plannedTime, realTime }, isCancelled, isAccented }: Props) {
  if (!plannedTime) return null;
  if (isCancelled || !realTime)
    return <TimeText time={plannedTime} isRed={isCancelled} isStruck={isCancelled} isAccented={isAccented} />;
  return (
    <View style={styles.times}>
      <TimeText time={plannedTime} isStruck isAccented={isAccented} />
      <TimeText time={realTime} isRed isAccented={isAccented} />
    </View>
  );
}

interface TimeTextProps {
  time: DateTime;
  isRed?: boolean;
  isStruck?: boolean;
  isAccented: boolean;
}

function TimeText({ time, isRed = false, isStruck = false, isAccented }: TimeTextProps) {
  return (
    <Text
      variant={isAccented ? 'heading4' : 'paragraphBold'}
      lineHeight={isAccented ? 20 : 18}
      color={isRed ? Colors.warningRed : Colors.squidInk}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={isStruck && styles.struck}
    >
      {formatTime(time)}
    </Text>
  );
}

const styles = StyleSheet.create({
  times: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
});
