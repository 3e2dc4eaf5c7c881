/*
 * Draws the cart button with a badge for the number of items in it. The count comes from the store
 * and drives both the badge, which is absent at zero, and the label that a screen reader speaks.
 */
import { StyleSheet, View } from 'react-native';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';

export function CartIcon({ onPress }: { onPress: () => void }) {
  const count = useTimedSelector(shoppingCartSelectors.totalItems);
  return (
    <Pressable
      onPress={onPress}
      hitSlop={20}
      accessibilityLabel={labelOf(count)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Icons.shoppingCart fill={Colors.white} style={styles.icon} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text variant="captionBold" lineHeight={15} maxFontSizeMultiplier={1}>
            {count}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * Zero, one and more have texts of their own: 0 gives the empty label as it is, 1 the singular and
 * 3 the plural, both with the count filled in.
 */
function labelOf(count: number): string {
  const { emptyCartAllyLabel, filledCartOneItemAllyLabel, filledCartAllyLabel } = i18n.shop.shoppingCartIcon;
  if (count === 0) return emptyCartAllyLabel;
  return i18n.formatString(count === 1 ? filledCartOneItemAllyLabel : filledCartAllyLabel, count);
}

/**
 * The badge's radius is half its height of 15, so one digit sits in a circle and a longer number
 * stretches it into a pill. Its text does not scale with the system font size, as the height is
 * fixed.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  icon: { width: 28, height: 28 },
  badge: {
    position: 'absolute',
    top: -5,
    right: -7,
    alignItems: 'center',
    minWidth: 15,
    height: 15,
    paddingHorizontal: 2,
    borderRadius: 7.5,
    backgroundColor: Colors.white,
  },
});
