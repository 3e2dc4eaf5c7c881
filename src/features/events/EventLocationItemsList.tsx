/*
 * Lists the locations of an event by day, as rows of tiles under sticky headings. The filters and
 * the search text narrow the locations first; each day then becomes a section whose items are
 * whole rows, not single locations. A press on a tile goes to the function from
 * usePlanToEventLocation with that location. When active filters leave nothing, a message takes
 * the place of the list.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { chunkArray } from '@/app/lists/lists';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { EventLocationItem } from './EventLocationItem';
import { listedByDay } from './listedLocations';
import type { ActiveEventFilters } from './public/eventFilter';
import type { EventLocation } from './public/eventLocation';
import { usePlanToEventLocation } from './usePlanToEventLocation';

interface Props {
  locationItems: EventLocation[];
  activeFilters: ActiveEventFilters;
  searchText: string;
  /**
   * Painted behind the day headings. They stick to the top while tiles scroll beneath them, which
   * would show through without a colour.
   */
  locationsEventPageBackgroundColor: string;
}

/**
 * A function and not a constant, so that the text size is read at each render. Cutting the rows
 * and filling their cells both use it and must agree: a row of three drawn with two cells would
 * lose its last tile.
 */
const tilesInRow = () => (hasLargeText() ? 2 : 3);

export function EventLocationItemsList({
  locationItems,
  activeFilters,
  searchText,
  locationsEventPageBackgroundColor: backgroundColor,
}: Props) {
  const planTo = usePlanToEventLocation();
  const days = listedByDay(locationItems, activeFilters, searchText);
  // Looks at the lists and not at the size of the map, since a category may be present with no
  // filter in it.
  const isFiltered = [...activeFilters.values()].some((filters) => filters.length > 0);

  // Needs an active filter: a search text that matches nothing, with no filter on, gives an empty
  // list without this message.
  if (isFiltered && days.length === 0) {
    return (
      <Text
        variant="paragraphBold"
        color={Colors.white}
        align="center"
        style={styles.nothing}
        testID="no-locations-for-filters"
      >
        {i18n.planner.eventPage.noLocationsForFilters}
      </Text>
    );
  }
  // With three tiles in a row, seven locations make rows of 3, 3 and 1. A row takes the id of its
  // first location as key, so it may not be empty. A day without a label gets a plain spacer for a
  // heading. Handled taps are let through while the keyboard is up, so a tile responds to the
  // first press.
  return (
    <SectionList
      sections={days.map(({ label, locations }) => ({
        key: `day ${label}`,
        label,
        data: chunkArray(locations, tilesInRow()),
      }))}
      keyExtractor={(row) => row[0]!.id}
      renderSectionHeader={({ section: { label } }) =>
        label ? (
          <Text
            variant="paragraphBold"
            accessibilityRole="header"
            color={Colors.white}
            style={[styles.day, { backgroundColor }]}
          >
            {label}
          </Text>
        ) : (
          <View style={styles.noDay} />
        )
      }
      renderItem={({ item }) => <TileRow locations={item} onPress={planTo} />}
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      style={flexStyles.flex1}
      contentContainerStyle={styles.list}
    />
  );
}

function TileRow({ locations, onPress }: { locations: EventLocation[]; onPress: (location: EventLocation) => void }) {
  // Fills the row up to its full number of cells. One location in a row of three gives two
  // undefined cells, which stay empty but keep their share of the width, so the last tile is no
  // wider than the others. Empty cells use their index as key.
  const cells = Array.from({ length: tilesInRow() }, (_, index) => locations[index]);
  return (
    <View style={styles.row}>
      {cells.map((location, index) => (
        <View key={location?.id ?? index} style={flexStyles.flex1}>
          {location && <EventLocationItem eventLocation={location} onPress={() => onPress(location)} />}
        </View>
      ))}
    </View>
  );
}

const { spacing8, spacing16, spacing32 } = styleConsts;

const styles = StyleSheet.create({
  // Room for the floating filter button.
  list: { paddingBottom: 80 },
  day: { paddingHorizontal: spacing16, paddingVertical: spacing8 },
  noDay: { height: spacing16 },
  row: { flexDirection: 'row', gap: spacing8, paddingHorizontal: spacing16, paddingBottom: spacing8 },
  nothing: { padding: spacing32 },
});
