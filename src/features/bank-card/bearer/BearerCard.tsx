/*
 * Draws a card in the bearer's own colour, with the icon of its type and its name at the top and
 * the caller's children at the bottom. The colour also decides the ink: one function picks it for
 * the name and the icon, another for small print. The second is exported for callers, because the
 * card doesn't colour its children.
 */
import { __iconData as creditCard } from 'lucide-react-native/icons/credit-card';
import { __iconData as nfc } from 'lucide-react-native/icons/nfc';
import { __iconData as smartphone } from 'lucide-react-native/icons/smartphone';
import { __iconData as watch } from 'lucide-react-native/icons/watch';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignColors } from '@/design-system/colors/PreRedesignColors';
import { lineIcon } from '@/design-system/icons/lineIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { Bearer, BearerColor } from '../public/bearers/Bearer';

const typeIcons = {
  card: lineIcon(() => creditCard),
  phone: lineIcon(() => smartphone),
  watch: lineIcon(() => watch),
  other: lineIcon(() => nfc),
};

export function BearerCard({
  bearer,
  style,
  children,
}: PropsWithChildren<{ bearer: Bearer; style?: StyleProp<ViewStyle> }>) {
  // The fallback covers a type that has no icon of its own at run time, for an undefined component
  // would make the render throw.
  const Icon = typeIcons[bearer.type] ?? typeIcons.other;
  const ink = inkOn(bearer.color);
  return (
    <View style={[styles.card, { backgroundColor: PreRedesignColors[bearer.color] }, style]} testID="bearer-card">
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
        <Icon fill={ink} style={iconSizeStyles.extraLarge} />
        <Text variant="heading5" color={ink} numberOfLines={2} adjustsFontSizeToFit style={flexStyles.shrink1}>
          {bearer.name}
        </Text>
      </View>
      {children}
    </View>
  );
}

/** What is written on a card is white, except where that can't be read. */
export function inkOn(color: BearerColor): string {
  // The chosen box in ColorChoice uses this too, so its checkmark has the same ink as the name on
  // the card.
  return color === 'alertYellow' ? Colors.squidInk : Colors.white;
}

/** Small print needs more contrast than a name. */
export function smallInkOn(color: BearerColor): string {
  // The two functions can differ on one card: on skyBlue the name is white and the small print
  // black, while on deepOcean both are white.
  return color === 'deepOcean' ? Colors.white : Colors.black;
}

/**
 * The height follows from the width, so a card 360 wide is 200 high. The space in between pushes
 * the children to the bottom edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 1.8,
    justifyContent: 'space-between',
    padding: styleConsts.spacing24,
    borderRadius: 24,
  },
});
