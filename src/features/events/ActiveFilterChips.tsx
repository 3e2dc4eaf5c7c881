/*
 * Shows the active filters as a row of chips that scrolls sideways. A press on a chip reports its
 * filter and category to the caller; the chip goes away only when the caller passes filters
 * without it.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { SidewaysScrollView } from '@/platform/scroll/SidewaysScrollView';
import type { ActiveEventFilters } from './public/eventFilter';
import type { FilterChange } from './useActiveFilters';

interface Props {
  activeFilters: ActiveEventFilters;
  onDeactivateFilter: FilterChange;
}

export function ActiveFilterChips({ activeFilters, onDeactivateFilter }: Props) {
  // Flattens the map into one chip for each pair: a category Music with Jazz and Rock gives
  // "Music: Jazz" and "Music: Rock". The text is also the React key, so a title may occur once in
  // a category but again in another.
  const chips = [...activeFilters].flatMap(([category, filters]) =>
    filters.map((filter) => ({ category, filter, text: `${category}: ${filter.title}` })),
  );
  // Counts chips and not categories, so a map that holds only empty lists also leaves no padded
  // strip behind.
  if (chips.length === 0) return null;
  return (
    <View>
      <SidewaysScrollView contentContainerStyle={styles.row}>
        {chips.map(({ category, filter, text }) => (
          <TextButton
            key={text}
            variant="outline"
            size="small"
            text={text}
            iconRight={Icons.cross}
            onPress={() => onDeactivateFilter(filter, category)}
            testID={`active-filter-${filter.title}`}
          />
        ))}
      </SidewaysScrollView>
    </View>
  );
}

const { spacing4, spacing8, spacing16 } = styleConsts;

const styles = StyleSheet.create({
  row: { gap: spacing8, paddingHorizontal: spacing16, paddingVertical: spacing4 },
});
