/*
 * Draws a bar that tells how many filters are active, with two touch targets side by side: the
 * summary calls onPress and the link calls onRemove. It keeps no state, so the count has to come
 * back through the props after a change.
 */
import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/design-system/buttons/TextLink';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  count: number;
  onPress: () => void;
  onRemove: () => void;
}

/**
 * A count of 0 is drawn like any other number, so the parent decides whether the bar is there. The
 * plural is made by adding an "s" to the filter text: 1 goes without it, 0 and 2 get it.
 */
export function ActiveFiltersBar({ count, onPress, onRemove }: Props) {
  const { filter, filtersSelected, removeFilters } = i18n.planner.disruptions;
  return (
    <View style={styles.bar}>
      <Pressable onPress={onPress} style={styles.summary} testID="filters-bar">
        <Text variant="labelBold" color={Colors.white} style={flexStyles.shrink1}>
          {`${count} ${filter}${count === 1 ? '' : 's'} ${filtersSelected}`}
        </Text>
        <Icons.filter fill={Colors.white} style={iconSizeStyles.small} />
      </Pressable>
      <TextLink text={removeFilters} color={Colors.white} onPress={onRemove} hitSlop={10} testID="erase-filters" />
    </View>
  );
}

/**
 * The summary takes all the width that the link leaves, which makes nearly the whole bar
 * pressable. Its text may shrink, so that a long one wraps and leaves room for the icon.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: styleConsts.spacing16,
    backgroundColor: Colors.deepOcean,
  },
  summary: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    minHeight: 44,
    paddingHorizontal: styleConsts.spacing16,
  },
});
