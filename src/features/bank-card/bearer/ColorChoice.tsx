/*
 * Lets the user pick a bearer's colour from two rows of boxes that act as one radio group. The
 * choice itself belongs to the parent: it comes in as chosen, and a press goes out through
 * onChoose. The only state here is whether the explanation under the title is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignColors } from '@/design-system/colors/PreRedesignColors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { i18n as i18nV2 } from '@/localisation/v2/i18n';
import { type BearerColor, bearerColors } from '../public/bearers/Bearer';
import { inkOn } from './BearerCard';

/**
 * The first three colours make the upper row and all others the lower one, so six would give two
 * rows of three. The order of bearerColors is thus the order on screen.
 */
const rows = [bearerColors.slice(0, 3), bearerColors.slice(3)];

export function ColorChoice({ chosen, onChoose }: { chosen?: BearerColor; onChoose(color: BearerColor): void }) {
  // The information button toggles this, and aria-expanded tells a screen reader the same.
  const [isExplained, setIsExplained] = useState(false);
  const { title, info } = i18n.components.emvOnboarding.saveBearer.form.customisation;

  // The field behind the boxes takes the chosen colour as well, as a preview, and is grey while
  // nothing is chosen. Each row is keyed by its first colour, which is unique as long as
  // bearerColors has no doubles.
  return (
    <View style={flexStyles.gap8}>
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap8]}>
        <Text variant="paragraphBold" style={flexStyles.shrink1}>
          {title}
        </Text>
        <Pressable
          onPress={() => setIsExplained(!isExplained)}
          hitSlop={styleConsts.spacing12}
          accessibilityLabel={i18nV2.emv.bearerSettings.bearerColorInfo.accessibilityLabel}
          aria-expanded={isExplained}
        >
          <Icons.informationCircle fill={Colors.brandBlue} style={iconSizeStyles.large} />
        </Pressable>
      </View>
      {isExplained && <Text variant="label">{info}</Text>}
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={title}
        style={[styles.field, { backgroundColor: PreRedesignColors[chosen ?? 'grey'] }]}
      >
        {rows.map((colors) => (
          <View key={colors[0]} style={flexStyles.row}>
            {colors.map((color) => (
              <ColorBox key={color} color={color} isChosen={color === chosen} onPress={() => onChoose(color)} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * One radio button of the group. The label names the colour in words, since a screen reader can't
 * tell it from the background, and the checkmark shows the choice to those who can't tell the
 * colours apart.
 */
function ColorBox({ color, isChosen, onPress }: { color: BearerColor; isChosen: boolean; onPress(): void }) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={isChosen}
      accessibilityLabel={i18nV2.emv.bearerSettings.bearerColor[color]}
      style={flexStyles.flex1}
    >
      <View style={[styles.box, { backgroundColor: PreRedesignColors[color] }, isChosen && styles.chosen]}>
        {isChosen && <Icons.checkmark fill={inkOn(color)} />}
      </View>
    </Pressable>
  );
}

/**
 * A chosen box has the same colour as the field around it, so its white border is what sets it
 * off. Its side margins grow from spacing4 to spacing12 while the Pressable around it keeps its
 * share of the row, so the box gets narrower and its neighbours stay in place.
 */
const styles = StyleSheet.create({
  field: { padding: styleConsts.spacing8, borderRadius: styleConsts.borderRadius16 },
  box: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    margin: styleConsts.spacing4,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: styleConsts.borderRadius12,
  },
  chosen: { borderWidth: 1, marginHorizontal: styleConsts.spacing12 },
});
