import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import type { ConveyanceDisruption } from '@/app/travel-information/disruption';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { i18n } from '@/localisation/v2/i18n';
import { useDisruptionsFilters } from '../filters/useDisruptionsFilters';
import { CurrentConveyanceDisruptionsGroup, DisruptionGroupHeader } from './DisruptionGroups';
import { conveyanceDisruptionMatchesSearch } from './disruptionRules';
import { FailedToLoadCard } from './messages';

interface Props {
  query: UseQueryResult<ConveyanceDisruption[]>;
  searchText: string;
}

/** The escalators and lifts that are out of order. */
export function ConveyanceDisruptions({ query, searchText }: Props) {
  const { excludedConveyanceTypes } = useDisruptionsFilters().filters;
  if (query.isError) return <FailedToLoadCard />;

  const found = (query.data ?? []).filter((outage) => conveyanceDisruptionMatchesSearch(outage, searchText));
  const groups = [
    { type: 'Escalator', title: i18n.planner.disruptions.escalators, icon: Icons.escalator },
    { type: 'Elevator', title: i18n.planner.disruptions.elevators, icon: Icons.elevator },
  ] as const;

  return groups
    .filter(({ type }) => !excludedConveyanceTypes.includes(type))
    .map(({ type, title, icon }) => (
      <View key={type} testID={`${type.toLowerCase()}-disruptions`}>
        <DisruptionGroupHeader title={title} icon={icon} backgroundColorIcon={Colors.royalBlue} />
        <CurrentConveyanceDisruptionsGroup disruptions={found.filter(({ conveyance }) => conveyance.type === type)} />
      </View>
    ));
}
