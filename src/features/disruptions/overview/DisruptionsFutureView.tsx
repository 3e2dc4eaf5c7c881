/*
 * Draws the disruptions whose first day lies after today, narrowed by the search text and put
 * under one header for each month. The list comes from the shared disruptions query; the narrowed
 * list is joined to that query again by withData, so that QueryView can choose between the
 * failure, the empty message and the groups. The scroll view gets the query itself, because it
 * needs its pending state and its refetch.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { groupBy } from '@/app/lists/lists';
import type { TransportDisruption } from '@/app/travel-information/disruption';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { useDisruptionsQuery } from '../public/disruptionQueries';
import { CurrentTransportDisruptionsGroup, DisruptionGroupHeader, DisruptionGroups } from './DisruptionGroups';
import { DisruptionsScrollView } from './DisruptionsScrollView';
import { disruptionMatchesSearch, isDisruptionFuture } from './disruptionRules';
import { failedToLoad, NoDisruptionsBlock } from './messages';

/** What begins after today, by month. The traveller's filters play no part here. */
export function DisruptionsFutureView({ searchText }: { searchText: string }) {
  const query = useDisruptionsQuery();
  // Stays undefined while the query has no data, which keeps "not loaded yet" apart from an empty
  // list.
  const found = query.data
    ?.filter(isDisruptionFuture)
    .filter((disruption) => disruptionMatchesSearch(disruption, searchText));

  return (
    <DisruptionsScrollView queries={[query]}>
      <DisruptionGroups>
        <QueryView
          query={withData(query, found)}
          waiting={null}
          failure={failedToLoad()}
          nothing={<NoDisruptionsBlock />}
          mustBeFresh
        >
          {(coming) =>
            Object.entries(groupBy(coming, startMonth)).map(([month, disruptions]) => (
              <View key={month}>
                <DisruptionGroupHeader title={month} />
                <CurrentTransportDisruptionsGroup disruptions={disruptions} includeStartDate />
              </View>
            ))
          }
        </QueryView>
      </DisruptionGroups>
    </DisruptionsScrollView>
  );
}

/**
 * The text is both the key of a group and its title. With the year in it, March 2026 and March
 * 2027 stay two groups. Nothing here sorts the months: they follow the order of the keys in the
 * grouped object.
 */
function startMonth({ startDate }: TransportDisruption): string {
  return toLocalString(DateTime.fromISO(startDate), { month: 'long', year: 'numeric' });
}
