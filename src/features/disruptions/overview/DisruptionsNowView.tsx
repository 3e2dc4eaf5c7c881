/*
 * Puts together the view for today: a bar for the active filters, the disruptions of lines, the
 * outages of lifts and escalators, and the invitation to report one. Both queries are started here
 * and handed down, so that the scroll view can refresh them together while each list shows its own
 * result. The excluded categories decide which lists are drawn at all.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { planningCategories } from '@/app/travel-information/disruption';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { i18n } from '@/localisation/v2/i18n';
import { ActiveFiltersBar } from '../filters/ActiveFiltersBar';
import { useDisruptionsFilters } from '../filters/useDisruptionsFilters';
import { useConveyanceDisruptionsQuery, useDisruptionsQuery } from '../public/disruptionQueries';
import { ConveyanceDisruptions } from './ConveyanceDisruptions';
import { DisruptionGroups } from './DisruptionGroups';
import { DisruptionsScrollView } from './DisruptionsScrollView';
import { ReportDisruption } from './ReportDisruption';
import { TransportDisruptions } from './TransportDisruptions';

export function DisruptionsNowView({ searchText }: { searchText: string }) {
  const navigator = useAppNavigator();
  const { filters, activeCount, clear } = useDisruptionsFilters();
  const disruptions = useDisruptionsQuery();
  const outages = useConveyanceDisruptionsQuery();
  // reverse() changes an array in place; filter() has made a new one by then, so the shared
  // planningCategories keeps its order. With both categories excluded the list is empty: the tip
  // takes the place of the lines, and the outages go too, as they hang on Unexpected.
  const categories = planningCategories
    .filter((category) => !filters.excludedDisruptionCategories.includes(category))
    .reverse();

  return (
    <>
      {activeCount > 0 && (
        <ActiveFiltersBar count={activeCount} onPress={() => navigator.showDisruptionsFilters()} onRemove={clear} />
      )}
      <DisruptionsScrollView queries={[disruptions, outages]}>
        <DisruptionGroups>
          {categories.length === 0 ? (
            <LumoraCard type="tip" message={i18n.planner.disruptions.noDisruptionCategoriesSelected} />
          ) : (
            <TransportDisruptions query={disruptions} categories={categories} searchText={searchText} />
          )}
          {categories.includes('Unexpected') && <ConveyanceDisruptions query={outages} searchText={searchText} />}
        </DisruptionGroups>
        <ReportDisruption />
      </DisruptionsScrollView>
    </>
  );
}
