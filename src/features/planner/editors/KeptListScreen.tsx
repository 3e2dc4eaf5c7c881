/*
 * Shows a reorderable list below an optional heading and notice, with a button fixed under the
 * scrolling part. The list's own props pass straight through to ReorderableList, so the caller
 * keeps the items and handles their new order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ReorderableList, type ReorderableListProps } from '@/design-system/reordering/ReorderableList';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

/**
 * scrollView is left out because the screen makes that ref itself, and a caller should not supply
 * another.
 */
interface KeptListScreenProps<Item> extends Omit<ReorderableListProps<Item>, 'scrollView'> {
  title: string;
  /** How to reorder, for whoever has something to reorder. */
  description: string;
  notice?: ReactNode;
  addButton: { text: string; onPress: () => void; testID?: string };
}

/** What the traveller keeps, in their own order, and a button to add to it. */
export function KeptListScreen<Item>({ title, description, notice, addButton, ...list }: KeptListScreenProps<Item>) {
  // One ref goes to both the scroll view and the list, so the list works with the very view that
  // scrolls it.
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  // One item or none has no order to change, so the description appears from two items on. With an
  // extra large font the heading and the description both go, which leaves the room to the notice
  // and the list.
  const canReorder = list.items.length > 1;
  return (
    <Screen>
      <Animated.ScrollView ref={scrollView} contentContainerStyle={styles.page}>
        {!deviceDimensions().hasExtraLargeFontScale && (
          <>
            <MenuPageHeading text={title} style={canReorder && menuStyles.pageHeadingWithDescription} />
            {canReorder && <Text style={menuStyles.description}>{description}</Text>}
          </>
        )}
        {notice}
        <ReorderableList {...list} scrollView={scrollView} />
      </Animated.ScrollView>
      <View style={menuStyles.pageBottomButton}>
        <TextButton {...addButton} variant="secondary" iconLeft={Icons.plus} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: styleConsts.spacing12 },
});
