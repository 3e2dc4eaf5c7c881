import { DateTime } from 'luxon';
import { View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { groupBy } from '@/app/lists/lists';
import type { TransportDisruption } from '@/app/travel-information/disruption';
import { useDisruptionsQuery } from '../public/disruptionQueries';
import { CurrentTransportDisruptionsGroup, DisruptionGroupHeader, DisruptionGroups } from './DisruptionGroups';
import { DisruptionsScrollView } from './DisruptionsScrollView';
import { disruptionMatchesSearch, isDisruptionFuture } from './disruptionRules';
import { FailedToLoadCard, NoDisruptionsBlock } from './messages';

/** What begins after today, by month. The traveller's filters play no part here. */
export function DisruptionsFutureView({ searchText }: { searchText: string }) {
  const query = useDisruptionsQuery();
  if (query.isError) return <FailedToLoadCard />;

  const found = (query.data ?? [])
    .filter(isDisruptionFuture)
    .filter((disruption) => disruptionMatchesSearch(disruption, searchText));

  return (
    <DisruptionsScrollView queries={[query]}>
      <DisruptionGroups>
        {found.length === 0 && <NoDisruptionsBlock />}
        {Object.entries(groupBy(found, startMonth)).map(([month, disruptions]) => (
          <View key={month}>
            <DisruptionGroupHeader title={month} />
            <CurrentTransportDisruptionsGroup disruptions={disruptions} includeStartDate />
          </View>
        ))}
      </DisruptionGroups>
    </DisruptionsScrollView>
  );
}

function startMonth({ startDate }: TransportDisruption): string {
  return toLocalString(DateTime.fromISO(startDate), { month: 'long', year: 'numeric' });
}
