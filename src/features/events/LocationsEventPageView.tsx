/*
 * Puts together the page of an event: introduction, search bar, active filters, list of locations
 * and the modal for filtering. It holds the search text, the filters and whether the modal is
 * open, and hands them down. The chips and the modal change the same filters through the same
 * functions, and the list is narrowed by these and the search text, so the three stay in step. The
 * introduction gives way when the screen gets too small for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { SearchBar } from '@/design-system/form/SearchBar';
import { useIsKeyboardShown } from '@/design-system/hooks/useIsKeyboardShown';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { ActiveFilterChips } from './ActiveFilterChips';
import { EventIntroduction } from './EventIntroduction';
import { EventLocationItemsList } from './EventLocationItemsList';
import { LocationsEventFilterModal } from './LocationsEventFilterModal';
import { EventPicture, isSvg } from './public/EventPicture';
import type { EventFilterCategory } from './public/eventFilter';
import type { LocationsEventPage } from './public/locationsEventPage';
import { useActiveFilters } from './useActiveFilters';

interface Props {
  locationsEventPage: LocationsEventPage;
  /**
   * When empty, the filter button is left out, and with it the only way to open the modal.
   */
  eventFilterCategories: EventFilterCategory[];
}

export function LocationsEventPageView({ locationsEventPage: page, eventFilterCategories: categories }: Props) {
  // The second argument says only whether the page has a date range, not which one.
  const { activeFilters, activate, deactivate } = useActiveFilters(categories, page.dateRange !== undefined);
  // The search bar reports its text but is not given it back, so setting this from elsewhere would
  // change the list and not the field.
  const [searchText, setSearchText] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  // The introduction goes while the keyboard is up, and also when large text meets a short device.
  // Large text on a taller device, or a short device with normal text, keeps it.
  const isTyping = useIsKeyboardShown();
  // The list gets only what the head of the page leaves.
  const hasRoomForIntroduction = !isTyping && !(hasLargeText() && deviceDimensions().isShortDevice);
  // Defaults stand in for undefined only. The resulting colour goes to both the page and the list,
  // so that the sticky day headings blend in with what is behind them.
  const { backgroundColor = Colors.deepOcean, backgroundImage, searchHeader, searchPlaceholder = '' } = page;

  // The order of the children matters. The backdrop is taken out of the layout and comes first, so
  // what follows is drawn over it; it is shown only for an SVG. The filter button comes after the
  // list in order to float above it.
  return (
    <AboveKeyboard style={[styles.page, { backgroundColor }]} testID="locations-event-page">
      {backgroundImage && isSvg(backgroundImage) && <EventPicture address={backgroundImage} style={styles.backdrop} />}
      <View style={styles.top}>
        {hasRoomForIntroduction && <EventIntroduction page={page} />}
        {searchHeader ? (
          <Text variant="heading5" color={Colors.white}>
            {searchHeader}
          </Text>
        ) : null}
        <SearchBar
          textInputProps={{ placeholder: searchPlaceholder, onChangeText: setSearchText, testID: 'filterTextInput' }}
        />
      </View>
      <ActiveFilterChips activeFilters={activeFilters} onDeactivateFilter={deactivate} />
      <EventLocationItemsList
        locationItems={page.eventLocations}
        activeFilters={activeFilters}
        searchText={searchText}
        locationsEventPageBackgroundColor={backgroundColor}
      />
      {categories.length > 0 && (
        <TextButton
          variant="primary"
          size="small"
          iconLeft={Icons.filter}
          text={i18n.general.filter}
          onPress={() => setIsFiltering(true)}
          style={styles.filterButton}
          testID="filter-locations-button"
        />
      )}
      <LocationsEventFilterModal
        filterCategories={categories}
        activeFilters={activeFilters}
        onActivateFilter={activate}
        onDeactivateFilter={deactivate}
        isVisible={isFiltering}
        cancel={() => setIsFiltering(false)}
      />
    </AboveKeyboard>
  );
}

const { spacing8, spacing16 } = styleConsts;

/**
 * The filter button hangs 20 above the bottom and covers part of the list. The bottom padding in
 * EventLocationItemsList makes room for it, so a higher position or a larger button needs more
 * padding there.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  backdrop: { position: 'absolute', top: 0, width: '100%', height: 250 },
  top: { gap: spacing8, padding: spacing16, paddingBottom: spacing8 },
  filterButton: { position: 'absolute', bottom: 20, alignSelf: 'center' },
});
