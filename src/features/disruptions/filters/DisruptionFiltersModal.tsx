/*
 * Lets the traveller choose what the disruptions overview leaves out. Each card gets its list of
 * exclusions from useDisruptionsFilters and hands a changed list to update, which stores it right
 * away. The button at the bottom therefore has nothing to save and just closes the modal. The
 * modal and its cards each call the hook, and meet in the settings store: that is how the clear
 * button reaches the cards without any props.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { filteredTransportTypes } from '../overview/disruptionRules';
import { TransportTypeFilterCard } from '../public/TransportTypeFilterCard';
import { DisruptionPlanningCategoryFilter } from './DisruptionPlanningCategoryFilter';
import { useDisruptionsFilters } from './useDisruptionsFilters';

export function DisruptionFiltersModal() {
  const navigation = useNavigation();
  // Taken from the same hook that the cards use, so a press empties all three lists and the cards
  // draw themselves again from the store.
  const { clear } = useDisruptionsFilters();
  const texts = i18n.planner.disruptions;

  return (
    <Screen style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titleRow}>
          <Text variant="heading5" accessibilityRole="header" style={flexStyles.shrink1}>
            {texts.filters.title}
          </Text>
          <TextButton
            variant="outline"
            size="small"
            text={texts.removeFilters}
            onPress={clear}
            testID="erase-filters"
          />
        </View>
        <DisruptionFilterCards />
      </ScrollView>
      <View style={styles.footer}>
        <TextButton
          variant="primary"
          text={texts.filters.applyFilters}
          onPress={() => navigation.goBack()}
          testID="close-filters"
        />
      </View>
    </Screen>
  );
}

/**
 * The stored lists name what is hidden, so an empty list shows everything. Each card passes on one
 * field and update keeps the other two: ['Elevator'] from the second card becomes {
 * excludedConveyanceTypes: ['Elevator'] }. The first two cards are the same component with other
 * types, so take care that each reads and writes the same field.
 */
function DisruptionFilterCards() {
  const { filters, update } = useDisruptionsFilters();
  const texts = i18n.planner.disruptions.filters;
  return (
    <>
      <TransportTypeFilterCard
        title={texts.transportTypes}
        transportTypes={filteredTransportTypes}
        excludedTransportTypes={filters.excludedTransportTypes}
        onUpdate={(excludedTransportTypes) => update({ excludedTransportTypes })}
      />
      <TransportTypeFilterCard
        title={texts.facilities}
        transportTypes={['Elevator', 'Escalator']}
        excludedTransportTypes={filters.excludedConveyanceTypes}
        onUpdate={(excludedConveyanceTypes) => update({ excludedConveyanceTypes })}
      />
      <DisruptionPlanningCategoryFilter
        title={texts.typesOfDisruptions}
        excludedDisruptionCategories={filters.excludedDisruptionCategories}
        onUpdate={(excludedDisruptionCategories) => update({ excludedDisruptionCategories })}
      />
    </>
  );
}

/**
 * The footer has its own padding because it stands outside the ScrollView, where the close button
 * stays in view while the cards scroll.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  content: { padding: styleConsts.spacing16, gap: styleConsts.spacing16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: styleConsts.spacing8 },
  footer: { padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
