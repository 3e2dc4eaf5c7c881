/*
 * Sorts trips by date, groups them by calendar day and draws each group under a heading. The
 * caller supplies drawTrip, and the Kind parameter gives it the same type as the list, so trips
 * with a debt keep their extra field.
 */
import { DateTime } from 'luxon';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { compareDateTimes } from '@/app/lists/comparators';
import { groupBy } from '@/app/lists/lists';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { Trip } from '../public/trips/Trip';

interface Props<Kind extends Trip> {
  trips: readonly Kind[];
  drawTrip(trip: Kind): ReactNode;
}

/** Day by day, the newest first. A trip without any date is left out. */
export function TripsByDate<Kind extends Trip>({ trips, drawTrip }: Props<Kind>) {
  if (trips.length === 0) return null;
  // A trip's date is that of the check-in, or else of the check-out. The filter makes a new array,
  // so the sort leaves the caller's list alone.
  const newestFirst = trips.filter(({ date }) => date).sort((a, b) => compareDateTimes(b.date, a.date));
  // Sorting must come first, because the days are drawn in the order in which their keys were
  // added. The key is the full date with its year, so the same day of two years stays apart.
  const days = groupBy(newestFirst, ({ date }) => toLocalString(date!, DateTime.DATE_FULL));

  return (
    <View style={styles.days}>
      {Object.entries(days).map(([day, tripsOfDay]) => (
        <View key={day} style={styles.day}>
          <Text variant="paragraphBold" accessibilityRole="header" style={styles.date}>
            {day}
          </Text>
          {tripsOfDay.map((trip) => (
            <Fragment key={trip.uniqueKey}>{drawTrip(trip)}</Fragment>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { gap: styleConsts.spacing12 },
  day: { gap: 1 },
  date: {
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing8,
    backgroundColor: Colors.white,
  },
});
