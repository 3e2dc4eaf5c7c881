/*
 * Sums up a journey in a row of icons with short texts, and in one line of words for a screen
 * reader. Both come from the same props but are built apart, as the spoken wording differs from
 * the drawn one.
 */
import { DateTime } from 'luxon';
import { StyleSheet } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { toEuro } from '@/app/formatting/money';
import { sayDuration } from '@/app/formatting/spokenTimes';
import { notEmpty } from '@/app/lists/lists';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { JourneySummaryDetail } from '@/features/planner/public/summary/JourneySummaryDetail';
import { durationMinutes } from '@/features/planner/public/summary/journeyTimes';
import { sayChanges } from '@/features/planner/public/summary/sayJourney';
import { i18n } from '@/localisation/v2/i18n';
import { SpokenView } from '@/platform/spoken-view/SpokenView';

interface Props {
  journeyDateTime?: DateTime;
  priceInCents?: number;
  durationInMinutes?: number;
  numberOfChanges?: number;
  /**
   * Required, unlike the others: false covers both "not accessible" and "not known", and then
   * nothing is said or drawn about it.
   */
  isWheelchairAccessible: boolean;
}

export function JourneyDetailsSummaryHeader(props: Props) {
  const { journeyDateTime, priceInCents, durationInMinutes, numberOfChanges, isWheelchairAccessible } = props;
  const date = journeyDateTime && toLocalString(journeyDateTime, DateTime.DATE_SHORT);
  // Keeps the order of the drawn row, so a detail added to one belongs at the same place in the
  // other. Parts that don't apply come out falsy and are filtered away before the join, which
  // leaves no stray commas.
  const spoken = [
    date,
    sayDuration(durationInMinutes),
    notEmpty(numberOfChanges) && sayChanges(numberOfChanges),
    toEuro(priceInCents, true),
    isWheelchairAccessible && i18n.departures.stopDetails.wheelchairAccessible.text,
  ];
  // The wheelchair icon is drawn without a text, so its words stand only in the spoken line.
  return (
    <SpokenView text={spoken.filter(Boolean).join(', ')} style={styles.row}>
      {date && <JourneySummaryDetail icon={Icons.calendar} text={date} />}
      {notEmpty(durationInMinutes) && (
        <JourneySummaryDetail icon={Icons.clock} iconScale={0.9} text={durationMinutes(durationInMinutes)} />
      )}
      {notEmpty(numberOfChanges) && <JourneySummaryDetail icon={Icons.transfer} text={`${numberOfChanges}x`} />}
      {notEmpty(priceInCents) && <JourneySummaryDetail icon={Icons.coins} iconScale={1} text={toEuro(priceInCents)} />}
      {isWheelchairAccessible && <JourneySummaryDetail icon={Icons.wheelchairPerson} iconScale={1} />}
    </SpokenView>
  );
}

/**
 * Details that don't fit on one line wrap to the next. The white ground hides the content that
 * scrolls beneath the row while it is pinned.
 */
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
