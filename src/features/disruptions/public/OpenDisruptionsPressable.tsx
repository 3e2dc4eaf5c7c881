/*
 * Draws a link to the disruptions with the number of unexpected ones behind its text. It uses the
 * same query as the disruptions views, so they share one cached answer. The state of that query
 * decides between a spinner, a number and nothing, and the label for screen readers follows the
 * same count.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { useDisruptionsQuery } from './disruptionQueries';

/** The way to the disruptions, with the number of unexpected ones. For a dark ground. */
export function OpenDisruptionsPressable({ style }: { style?: StyleProp<ViewStyle> }) {
  const { planner } = useAppNavigator();
  const { data, isPending, isSuccess } = useDisruptionsQuery();
  // Undefined means unknown, which differs from 0: a quiet day shows "(0)", a failed load shows no
  // number. Dates and the traveller's filters aren't looked at, so one that begins next week
  // counts too.
  const count = isSuccess ? data.filter(({ planningCategory }) => planningCategory === 'Unexpected').length : undefined;
  const texts = i18n.planner.openDisruptionsPressable;
  // One disruption needs its own wording; 0 and 5 share the other text, with the number filled in
  // below.
  const labelOfCount = count === 1 ? texts.accessibilityLabelOfOne : texts.accessibilityLabel;
  const label =
    count === undefined ? texts.accessibilityLabelShort : formatString(labelOfCount, { amountOfDisruptions: count });

  // The spinner belongs to the first load. A refresh in the background leaves the known number in
  // place, and after a failure both are absent while the link still works.
  return (
    <Pressable
      onPress={() => planner.navigateToDisruptions()}
      hitSlop={8}
      accessibilityLabel={label}
      style={({ pressed }) => [styles.link, pressed && styles.pressed, style]}
      testID="open-disruptions-pressable"
    >
      <Icons.delay fill={Colors.white} style={iconSizeStyles.large} />
      <Text variant="paragraphBold" color={Colors.white} style={flexStyles.shrink1}>
        {texts.text}
      </Text>
      <View style={styles.count}>
        {isPending && <Spinner size="small" color={Colors.white} />}
        {count !== undefined && <Text variant="paragraphBold" color={Colors.white}>{`(${count})`}</Text>}
      </View>
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
    </Pressable>
  );
}

/**
 * The minimum height of 32 and the hitSlop of 8 above and below make 48 to touch. The minimum
 * width of the count keeps room for it, so the text doesn't jump when the spinner gives way to a
 * short number.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    gap: styleConsts.spacing12,
  },
  pressed: { opacity: 0.6 },
  count: { minWidth: 36, alignItems: 'center' },
});
