/*
 * Draws two lists under each other: the used items, which can be dragged, and below a heading the
 * items that can be added. An empty list is replaced by a text. The component keeps no items
 * itself: a new order goes to `onChange`, and the caller has to pass it back in `enabledItems`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ReorderableList } from '@/design-system/reordering/ReorderableList';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props<Item> {
  enabledItems: Item[];
  disabledItems: Item[];
  /**
   * Must give a different key for each item in a list, as React uses it to tell the rows apart.
   */
  keyExtractor: (item: Item) => string;
  renderUsedItem: (item: Item) => ReactElement;
  /**
   * Needs no key on its element, since the list wraps each row in a `View` that has one.
   */
  renderUnusedItem: (item: Item) => ReactElement;
  /** Gets the used items in their new order. */
  onChange: (items: Item[]) => void;
  /**
   * Stands in for the used items when there are none, as `addPlaceholder` does for the others.
   */
  placeholder: string;
  addTitle: string;
  addPlaceholder: string;
}

/** What is in use, in an order of the traveller's own, above what can be added. */
export function ToggleFlatList<Item>(props: Props<Item>) {
  const { enabledItems, disabledItems, keyExtractor, renderUsedItem, renderUnusedItem, onChange } = props;
  return (
    <>
      {enabledItems.length > 0 ? (
        <ReorderableList
          items={enabledItems}
          keyExtractor={keyExtractor}
          renderItem={renderUsedItem}
          onReorder={onChange}
          testID="used-items"
        />
      ) : (
        <Placeholder text={props.placeholder} testID="no-used-items" />
      )}
      <Text variant="labelBold" accessibilityRole="header" style={styles.addTitle}>
        {props.addTitle}
      </Text>
      {disabledItems.length > 0 ? (
        <View testID="unused-items">
          {disabledItems.map((item) => (
            <View key={keyExtractor(item)}>{renderUnusedItem(item)}</View>
          ))}
        </View>
      ) : (
        <Placeholder text={props.addPlaceholder} testID="no-unused-items" />
      )}
    </>
  );
}

/**
 * Borrows the style of a menu button, so the text lines up with the rows it replaces, but it can't
 * be pressed.
 */
function Placeholder({ text, testID }: { text: string; testID: string }) {
  return (
    <View style={menuStyles.button} testID={testID}>
      <Text>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  addTitle: {
    paddingHorizontal: styleConsts.spacing16,
    paddingTop: styleConsts.spacing24,
    paddingBottom: styleConsts.spacing8,
  },
});
