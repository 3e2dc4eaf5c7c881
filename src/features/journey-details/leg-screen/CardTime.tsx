import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import type { LegEndpoint } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

/** The planned time, and the real one beside it. */
export function CardTime({ end: { datetime, realDatetime }, isCancelled }: { end: LegEndpoint; isCancelled: boolean }) {
  if (!datetime) return null;
  return (
    <View style={styles.times}>
      <Text
        variant={realDatetime ? 'paragraph' : 'paragraphBold'}
        color={isCancelled ? Colors.warningRed : Colors.squidInk}
        style={(isCancelled || Boolean(realDatetime)) && styles.struck}
      >
        {formatTime(datetime)}
      </Text>
      {!!realDatetime && (
        <Text variant="paragraphBold" color={Colors.warningRed}>
          {formatTime(realDatetime)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: styleConsts.spacing8 },
  struck: { textDecorationLine: 'line-through' },
});
