import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import Sortable from 'react-native-sortables';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { Adjustable } from '@/platform/adjustable/Adjustable';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { RowPlaceContext } from './RowPlace';

/** Where one takes hold of a row of a `ReorderableList`: it lies over the row's right end. */
export function DragHandle({ accessibilityLabel, testID }: { accessibilityLabel: string; testID?: string }) {
  const place = useContext(RowPlaceContext);
  if (!place) return null;

  const { index, count, moveTo } = place;
  const text = formatString(i18n.components.dragHandle.position, { position: index + 1, count });
  return (
    <Sortable.Handle style={styles.handle}>
      <Adjustable
        accessibilityLabel={accessibilityLabel}
        value={{ min: 1, max: count, now: count - index, text }}
        onStep={(up) => moveTo(index - up)}
        style={styles.grip}
        testID={testID}
      >
        <Icons.moreBurger fill={Colors.squidInk} style={iconSizeStyles.large} />
      </Adjustable>
    </Sortable.Handle>
  );
}

const styles = StyleSheet.create({
  handle: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 56 },
  grip: { flex: 1, alignItems: 'center', justifyContent: 'center', cursor: 'pointer' },
});
