/*
 * Lays tiles out in rows of three and passes the pressed one back to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/design-system/pressable/Pressable';
import { i18n } from '@/localisation/v2/i18n';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { getImageUrl, getName } from '../../public/pois/TouchSwipePoi';
import { SwipeTile } from '../tiles/SwipeTile';

interface Props {
  pois: TouchSwipePoi[];
  imageHeight?: number;
  onPress(poi: TouchSwipePoi): void;
  /**
   * Without it a tile has neither the long press nor the accessibility action that offers the same
   * removal to screen reader users.
   */
  onLongPress?(poi: TouchSwipePoi): void;
}

/**
 * The key of each poi must be unique within the list, as React tells the cells apart by it.
 */
export function TileGrid({ pois, imageHeight, onPress, onLongPress }: Props) {
  return (
    <View style={styles.grid}>
      {pois.map((poi) => (
        <Pressable
          key={poi.key}
          onPress={() => onPress(poi)}
          onLongPress={onLongPress && (() => onLongPress(poi))}
          accessibilityActions={onLongPress && [{ name: 'longpress', label: i18n.general.remove }]}
          onAccessibilityAction={() => onLongPress?.(poi)}
          style={styles.cell}
        >
          <SwipeTile name={getName(poi)} image={getImageUrl(poi, imageHeight)} active />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Three cells of 33.33% make 99.99% and so fit in one row; a width above a third would push the
 * third cell to the next.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', height: 100 },
});
