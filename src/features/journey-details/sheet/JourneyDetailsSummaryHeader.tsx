import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { notEmpty } from '@/app/lists/lists';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { JourneySummaryDetail } from '@/features/planner/public/summary/JourneySummaryDetail';
import { durationMinutes } from '@/features/planner/public/summary/journeyTimes';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  journeyDateTime?: DateTime;
  priceInCents?: number;
  durationInMinutes?: number;
  numberOfChanges?: number;
  isWheelchairAccessible: boolean;
}

export function JourneyDetailsSummaryHeader(props: Props) {
  const { journeyDateTime, priceInCents, durationInMinutes, numberOfChanges, isWheelchairAccessible } = props;
  return (
    <View style={styles.row}>
      {journeyDateTime && (
        <JourneySummaryDetail icon={Icons.calendar} text={journeyDateTime.toLocaleString(DateTime.DATE_SHORT)} />
      )}
      {notEmpty(durationInMinutes) && (
        <JourneySummaryDetail icon={Icons.clock} iconScale={0.9} text={durationMinutes(durationInMinutes)} />
      )}
      {notEmpty(numberOfChanges) && <JourneySummaryDetail icon={Icons.transfer} text={`${numberOfChanges}x`} />}
      {notEmpty(priceInCents) && <JourneySummaryDetail icon={Icons.coins} iconScale={1} text={toEuro(priceInCents)} />}
      {isWheelchairAccessible && (
        <JourneySummaryDetail
          icon={Icons.wheelchairPerson}
          iconScale={1}
          accessibilityLabel={i18n.departures.stopDetails.wheelchairAccessible.text}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: styleConsts.spacing8,
    rowGap: styleConsts.spacing4,
    paddingVertical: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.heavenBlue,
    backgroundColor: Colors.white,
    // Pinned, it may lie a part of a pixel below the edge, where the content would show.
    boxShadow: `0 -1px 0 ${Colors.white}`,
  },
});
