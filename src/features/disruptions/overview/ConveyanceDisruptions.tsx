/*
 * Shows the outages in one group for each conveyance type. The stored filters decide which groups
 * there are, and the search text decides which outages each group holds. Filtering happens on
 * every render, so a change to either shows without a new fetch.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import type { ConveyanceDisruption } from '@/app/travel-information/disruption';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { QueryView } from '@/design-system/query-view/QueryView';
import { i18n } from '@/localisation/v2/i18n';
import { useDisruptionsFilters } from '../filters/useDisruptionsFilters';
import { CurrentConveyanceDisruptionsGroup, DisruptionGroupHeader } from './DisruptionGroups';
import { conveyanceDisruptionMatchesSearch } from './disruptionRules';

interface Props {
  query: UseQueryResult<ConveyanceDisruption[]>;
  searchText: string;
}

/** The escalators and lifts that are out of order. */
export function ConveyanceDisruptions({ query, searchText }: Props) {
  const { excludedConveyanceTypes } = useDisruptionsFilters().filters;
  const texts = i18n.planner.disruptions;
  // The groups appear in this order. "as const" keeps the types literal, so that they can be
  // compared with those in the filters.
  const groups = [
    { type: 'Escalator', title: texts.escalators, icon: Icons.escalator },
    { type: 'Elevator', title: texts.elevators, icon: Icons.elevator },
  ] as const;
  // An excluded type loses its header too, whereas a type without matching outages keeps it, above
  // the block for no disruptions. With ['Elevator'] excluded just the escalators remain, and with
  // both excluded the list is empty.
  const shownGroups = groups.filter(({ type }) => !excludedConveyanceTypes.includes(type));

  return (
    <QueryView query={query} waiting={null} failure={{ message: texts.failedToLoadConveyances }} isSmall mustBeFresh>
      {(outages) =>
        shownGroups.map(({ type, title, icon }) => (
          <View key={type} testID={`${type.toLowerCase()}-disruptions`}>
            <DisruptionGroupHeader title={title} icon={icon} backgroundColorIcon={Colors.royalBlue} />
            <CurrentConveyanceDisruptionsGroup
              disruptions={outages.filter(
                (outage) => outage.conveyance.type === type && conveyanceDisruptionMatchesSearch(outage, searchText),
              )}
            />
          </View>
        ))
      }
    </QueryView>
  );
}
