/*
 * Narrows the given query to today's disruptions that match the search, and draws a group for each
 * category left on. The parent owns the query and the categories; the excluded transport types are
 * read here and passed on to the groups. When nothing is found, one header with a message replaces
 * all the groups.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { View } from 'react-native';
import type { PlanningCategory, TransportDisruption } from '@/app/travel-information/disruption';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { i18n } from '@/localisation/v2/i18n';
import { categoryLooks } from '../categoryLooks';
import { useDisruptionsFilters } from '../filters/useDisruptionsFilters';
import { CurrentTransportDisruptionsGroup, DisruptionGroupHeader } from './DisruptionGroups';
import { disruptionMatchesSearch, isDisruptionNow, searchIsActive } from './disruptionRules';
import { AnimationNoDisruptions, failedToLoad, NoDisruptionsBlock } from './messages';

interface Props {
  /**
   * Owned by the parent, which also gives it to the scroll view for refreshing.
   */
  query: UseQueryResult<TransportDisruption[]>;
  /** Those that the traveller hasn't switched off. */
  categories: PlanningCategory[];
  /**
   * An empty text means that no search is going on, which also decides the message when nothing is
   * found.
   */
  searchText: string;
}

/** Today's disruptions of lines, by category. */
export function TransportDisruptions({ query, categories, searchText }: Props) {
  const { excludedTransportTypes } = useDisruptionsFilters().filters;
  // Categories and transport types are not applied yet. So the empty message appears when no
  // disruption of today matches the search; if there is a planned one alone, the Unexpected group
  // is still drawn, with an empty list.
  const found = query.data
    ?.filter(isDisruptionNow)
    .filter((disruption) => disruptionMatchesSearch(disruption, searchText));

  // withData puts the narrowed list in place of the full one, so that "nothing" is judged after
  // the search and not on the raw answer.
  return (
    <QueryView
      query={withData(query, found)}
      waiting={null}
      failure={failedToLoad()}
      nothing={<NothingFound categories={categories} searchText={searchText} />}
      mustBeFresh
    >
      {(disruptions) =>
        categories.map((category) => (
          <View key={category} testID={`${category.toLowerCase()}-disruptions`}>
            <DisruptionGroupHeader
              title={i18n.planner.disruptions[category]}
              icon={categoryLooks[category].icon}
              backgroundColorIcon={categoryLooks[category].color}
            />
            <CurrentTransportDisruptionsGroup
              disruptions={disruptions.filter(({ planningCategory }) => planningCategory === category)}
              excludedTransportTypes={excludedTransportTypes}
            />
          </View>
        ))
      }
    </QueryView>
  );
}

/**
 * A search without result gets a plain block; a day without disruptions gets the animation.
 */
function NothingFound({ categories, searchText }: Omit<Props, 'query'>) {
  const texts = i18n.planner.disruptions;
  const { icon, color } = categoryLooks.Unexpected;
  // With one category left its own title is used, with two the joint title. The parent shows a tip
  // instead of this component when none is left, so the index 0 is read on a list of exactly one.
  const title = categories.length === 1 ? texts[categories[0]!] : texts.plannedAndUnexpectedTitle;
  return (
    <View>
      <DisruptionGroupHeader title={title} icon={icon} backgroundColorIcon={color} />
      {searchIsActive(searchText) ? (
        <NoDisruptionsBlock />
      ) : (
        <AnimationNoDisruptions title={texts.noDisruptionsText} testID="no-disruptions-animation" />
      )}
    </View>
  );
}
