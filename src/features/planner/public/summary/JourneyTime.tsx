import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  end: 'departure' | 'arrival';
  planned: string;
  /** Takes the place of the planned time, which is struck through then. */
  real?: string | null;
}

export function JourneyTime({ end, planned, real }: Props) {
  const isDeparture = end === 'departure';
  const plannedColor = isDeparture ? Colors.brandBlue : Colors.squidInk;
  // What the list is read for stands at the edge of the card, whatever comes before it.
  const hasOwnLine = isDeparture && !hasLargeText();
  return (
    <View style={!hasOwnLine && styles.line}>
      <View style={[styles.line, hasOwnLine && styles.atEdge]}>
        <Text variant="label" lineHeight={styleConsts.lineHeight24}>
          {i18n.general[end]}
        </Text>
        {real && (
          <Text
            variant="label"
            lineHeight={styleConsts.lineHeight24}
            style={[styles.overtaken, hasOwnLine && styles.beyond]}
            testID={`${end}-time`}
          >
            {formatTime(planned)}
          </Text>
        )}
      </View>
      <Text
        variant={isDeparture ? 'heading4' : 'paragraphBold'}
        color={real ? Colors.warningRed : plannedColor}
        testID={real ? `${end}-real-time` : `${end}-time`}
      >
        {formatTime(real || planned)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: styleConsts.spacing8 },
  atEdge: { alignSelf: 'flex-start' },
  overtaken: { color: '#999999', textDecorationLine: 'line-through' },
  // Takes no width, so that the details on the next line have all of theirs.
  beyond: { position: 'absolute', left: '100%', marginLeft: styleConsts.spacing8 },
});
