import type { ReactElement } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { RowPlaceContext } from './RowPlace';

export interface ReorderableListProps<Item> {
  items: readonly Item[];
  keyExtractor: (item: Item) => string;
  /** A row with a `DragHandle` in it, such as `MenuDragButton`. */
  renderItem: (item: Item) => ReactElement;
  /** Gets all items in their new order, once for each move. */
  onReorder: (items: Item[]) => void;
  /** The `Animated.ScrollView` round the list, which scrolls along when a row is dragged to its edge. */
  scrollView?: AnimatedRef<Animated.ScrollView>;
  testID?: string;
}

export function ReorderableList<Item>(props: ReorderableListProps<Item>) {
  const { items, keyExtractor, renderItem, onReorder, scrollView, testID } = props;

  const move = (from: number, to: number) => {
    if (to === from || to < 0 || to >= items.length) return;
    const reordered = [...items];
    reordered.splice(to, 0, ...reordered.splice(from, 1));
    onReorder(reordered);
  };

  return (
    <View testID={testID}>
      <Sortable.Grid
        data={withUniqueKeys(items, keyExtractor)}
        renderItem={({ item: row, index }) => (
          <RowPlaceContext value={{ index, count: items.length, moveTo: (to) => move(index, to) }}>
            {renderItem(row.item)}
          </RowPlaceContext>
        )}
        onDragEnd={({ fromIndex, toIndex }) => move(fromIndex, toIndex)}
        scrollableRef={scrollView}
        customHandle
        dragActivationDelay={0}
        overDrag="vertical"
        enableActiveItemSnap={false}
        activeItemScale={1.02}
        inactiveItemOpacity={1}
        itemEntering={null}
        itemExiting={null}
      />
    </View>
  );
}

/** Two items that are the same to their owner still need a row each. */
function withUniqueKeys<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const keys = items.map(keyOf);
  return items.map((item, index) => {
    const equalsBefore = keys.slice(0, index).filter((key) => key === keys[index]);
    return { item, key: `${keys[index]} ${equalsBefore.length}` };
  });
}
