/*
 * Draws one disruption as a card that opens its details when pressed. Transport disruptions and
 * conveyance outages both use it, so it takes plain values instead of either type. Texts for dates
 * and types come from the shared helpers, and parts without data are left out.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { AffectedLine } from '@/app/travel-information/disruption';
import { OperatorLinesLabel } from '@/design-system/cards/OperatorLinesLabel';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { formatMoment, getDisruptionDuration, nameOfTransportType } from '../disruptionTexts';

interface Props {
  /**
   * The key of a transport disruption or the id of an outage. It goes into the route unchanged,
   * and the details screen searches both lists for it, so no other value will do.
   */
  id: string;
  title: string;
  /**
   * Outages use this for their exits. An empty text counts as absent and takes up no row.
   */
  description?: string;
  /** The first gives the card its icon and its type's name. */
  lines: AffectedLine[];
  /**
   * Leaving this out changes the wording: with an end date alone, the card tells until when the
   * disruption lasts, even if the caller knows the start.
   */
  startDate?: string;
  endDate?: string | null;
  lastUpdated: string;
}

export function DisruptionCard({ id, title, description, lines, startDate, endDate, lastUpdated }: Props) {
  const navigator = useAppNavigator();
  // Undefined when there are no lines, and then the card starts with its title instead of a label.
  const transportType = lines[0]?.transportType;
  return (
    <PressableWithOnPressedStyle
      onPress={() => navigator.navigateToDisruptionsDetails(id)}
      onPressedColor={Colors.heavenBlue}
      style={styles.card}
      testID={`disruption-card-${id}`}
    >
      <View style={styles.content}>
        {transportType && (
          <OperatorLinesLabel
            transportType={transportType}
            operatorCode={nameOfTransportType(transportType)}
            lineNames={lines.map(({ publicName }) => publicName)}
            style={styles.lines}
            lineNameBoxStyle={styles.line}
          />
        )}
        <Text variant="paragraphBold">{title}</Text>
        {description ? <Text variant="label">{description}</Text> : null}
        <DisruptionDuration startDate={startDate} endDate={endDate} />
        <Text variant="caption">
          <Text variant="captionBold">{i18n.planner.disruptions.lastUpdate}</Text>
          {formatMoment(lastUpdated)}
        </Text>
      </View>
      <Icons.chevronRight fill={Colors.squidInk} style={iconSizeStyles.small} />
    </PressableWithOnPressedStyle>
  );
}

/**
 * Without any date there is no row at all, not even a title. With both dates the text is "start -
 * end", and with one it is that date under the title that belongs to it.
 */
function DisruptionDuration({ startDate, endDate }: Pick<Props, 'startDate' | 'endDate'>) {
  const duration = getDisruptionDuration(startDate, endDate);
  if (!duration) return null;
  return (
    <View style={[flexStyles.row, flexStyles.wrap]} testID="disruption-duration">
      <Text variant="labelBold">{`${duration.title}: `}</Text>
      <Text variant="label" style={flexStyles.shrink1}>
        {duration.description}
      </Text>
    </View>
  );
}

/**
 * The content takes the width that the chevron leaves, so long titles wrap. The label is white
 * because its usual place isn't on a coloured card, and it may not grow wider than the content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.clearBlue,
  },
  content: { flex: 1, gap: styleConsts.spacing8 },
  lines: { alignSelf: 'flex-start', maxWidth: '100%', backgroundColor: Colors.white },
  line: { backgroundColor: Colors.heavenBlue },
});
