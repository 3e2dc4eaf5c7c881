/*
 * Shows the chosen period on one pressable bar, with a filter icon and an edit label. The whole
 * bar reacts to the press, so the label needs no handler of its own.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { formatPeriod, type Period } from './Period';

/**
 * Keeps no state: the period comes in formatted by `formatPeriod`, and what a press opens is up to
 * the parent.
 */
export function SelectedDatesBar({ period, onPress }: { period: Period; onPress(): void }) {
  const { fromDate, toDate } = formatPeriod(period);
  // Small devices get the `label` variant for the dates, which have to fit on one line because of
  // `numberOfLines`.
  const variant = deviceDimensions().isShortOrNarrowDevice ? 'label' : 'paragraph';

  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
      testID="selected-dates-bar"
    >
      <Text variant={variant} color={Colors.white} numberOfLines={1} style={flexStyles.grow1}>
        {`${fromDate} - ${toDate}`}
      </Text>
      <Icons.filter fill={Colors.white} style={iconSizeStyles.small} />
      <Text variant="link" color={Colors.white} testID="edit-dates">
        {i18n.components.forms.selecteddates.edit}
      </Text>
    </Pressable>
  );
}

/**
 * Declared below the component that uses it, which works because the styles are read only when it
 * renders. `pressed` comes after `bar` in the style array, so its background wins.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing12,
    backgroundColor: Colors.deepOcean,
  },
  pressed: { backgroundColor: Colors.squidInk },
});
