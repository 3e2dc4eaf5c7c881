/*
 * Shows the filters of an event in a modal sheet, with a card for each category and a check button
 * for each filter. It holds no choice of its own: what is checked comes from activeFilters, and a
 * press goes straight to the caller, which passes the changed filters back. There is no separate
 * step to apply them, so the choice counts while the sheet is still open.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { ModalHeader } from '@/design-system/modals/ModalHeader';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { CheckButton } from './CheckButton';
import type { ActiveEventFilters, EventFilterCategory } from './public/eventFilter';
import type { FilterChange } from './useActiveFilters';

interface Props {
  /**
   * Titles serve as identity here: a category is looked up in activeFilters by its title, and
   * filters are compared by title and not by reference. Two filters of one category with the same
   * title would be checked together.
   */
  filterCategories: EventFilterCategory[];
  /**
   * A category may be missing from the map, in which case its filters are shown unchecked.
   */
  activeFilters: ActiveEventFilters;
  /**
   * Has the same signature as onDeactivateFilter, so one handler can pick between them by the
   * state the button asks for: a press on an unchecked filter gives true and calls this one.
   */
  onActivateFilter: FilterChange;
  onDeactivateFilter: FilterChange;
  isVisible: boolean;
  /**
   * Called by the header's back button and by the system's request to close. It undoes nothing, as
   * the presses have already been passed on.
   */
  cancel: () => void;
}

export function LocationsEventFilterModal({
  filterCategories,
  activeFilters,
  onActivateFilter,
  onDeactivateFilter,
  isVisible,
  cancel,
}: Props) {
  return (
    <NativeModal
      visible={isVisible}
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={cancel}
      accessibilityLabel={i18n.general.filter}
    >
      <ModalHeader title={i18n.general.filter} goBack={cancel} testID="event" />
      <ScrollViewScreen contentContainerStyle={styles.page} testID="locations-event-filter-modal">
        {filterCategories.map(({ title: category, filters }) => (
          <Card key={category} padding={styleConsts.spacing16} style={flexStyles.gap12}>
            <Text variant="heading5" accessibilityRole="header">
              {category}
            </Text>
            <View style={[flexStyles.row, flexStyles.wrap, flexStyles.gap8]}>
              {filters.map((filter) => (
                <CheckButton
                  key={filter.title}
                  text={filter.title}
                  checkboxType="square"
                  isChecked={activeFilters.get(category)?.some(({ title }) => title === filter.title) ?? false}
                  onPress={(isWanted) => (isWanted ? onActivateFilter : onDeactivateFilter)(filter, category)}
                  testID={`filter-${filter.title}`}
                />
              ))}
            </View>
          </Card>
        ))}
      </ScrollViewScreen>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  page: { gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
});
