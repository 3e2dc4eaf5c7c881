/*
 * Lists the tiles that can be chosen: the user's own first, then the store's catalogue with a
 * heading and a grid for each category. Both parts report a press through the same onSelect, so
 * the parent need not know where a tile came from.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { hasField } from '@/app/lists/lists';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { GroupHeading } from './GroupHeading';
import { OwnTilesPickerView } from './OwnTilesPickerView';
import { TileGrid } from './TileGrid';

/** Any other category comes before these. */
const lastCategories = ['mainstation', 'museum', 'venue', 'hospital', 'other'];

export function PickerView({ onSelect }: { onSelect(poi: TouchSwipePoi): void }) {
  const catalogue = useAppSelector(useService(touchSwipeStore).selectors.allPOIsByCategory);
  // indexOf gives -1 for a category outside the list, so 'park' against 'museum' is -1 - 1 = -2
  // and 'park' goes first. Two unlisted ones give 0 and keep the catalogue's order, as the sort is
  // stable. Object.entries makes a new array, so the store's state is not reordered.
  const groups = Object.entries(catalogue).sort(([a], [b]) => lastCategories.indexOf(a) - lastCategories.indexOf(b));
  // A category without a text here still gets its grid, under an empty heading.
  const { categories } = i18n.screens.swipe.picker;

  return (
    <ScrollView contentContainerStyle={styles.content} testID="PickerView">
      <OwnTilesPickerView setSelected={onSelect} />
      {groups.map(([category, pois]) => (
        <View key={category}>
          <GroupHeading text={hasField(category, categories) ? categories[category] : ''} />
          <TileGrid pois={pois} imageHeight={200} onPress={onSelect} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: styleConsts.spacing12, paddingBottom: 100 },
});
