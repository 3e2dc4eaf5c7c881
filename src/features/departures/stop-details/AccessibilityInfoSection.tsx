/*
 * Shows how accessible a stop is for wheelchair users and for people with a visual impairment, as
 * small cards with an icon and text. The two states are judged separately: a known one gets a
 * card, an unknown one is left out. Only when both are unknown does a single notice take their
 * place.
 */
import { StyleSheet, View } from 'react-native';
import type { Stop } from '@/app/travel-information/stop';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { IconCard } from './IconCard';

type Props = Pick<Stop, 'isWheelchairAccessible' | 'isVisuallyAccessible'>;

export function AccessibilityInfoSection({ isWheelchairAccessible, isVisuallyAccessible }: Props) {
  const texts = i18n.departures.stopDetails;
  // Without this check the section would be an empty row, since both cards return null. With one
  // state known, say wheelchair "Accessible" and visual "Unknown", just the wheelchair card
  // appears.
  if (isWheelchairAccessible === 'Unknown' && isVisuallyAccessible === 'Unknown') return <NoAccessibilityInfo />;
  return (
    <View style={styles.cards}>
      <AccessibilityInfo
        state={isWheelchairAccessible}
        accessible={{ icon: Icons.wheelchairPerson, iconScale: 0.6, ...texts.wheelchairAccessible }}
        inaccessible={texts.notWheelchairAccessible}
        testID="wheelchair-info"
      />
      <AccessibilityInfo
        state={isVisuallyAccessible}
        accessible={{ icon: Icons.eyeWithCheckmark, iconScale: 0.9, ...texts.visuallyAccessible }}
        inaccessible={texts.notVisuallyAccessible}
        testID="visual-info"
      />
    </View>
  );
}

/**
 * The spoken label is separate from the visible text, so both need to change when the meaning
 * does.
 */
interface Wording {
  text: string;
  accessibilityLabel: string;
}

interface AccessibilityInfoProps {
  state: string;
  /**
   * Brings its own icon and scale, because the positive card differs per subject; the negative one
   * takes both from `warning`.
   */
  accessible: Wording & { icon: IconComponent; iconScale: number };
  inaccessible: Wording;
  testID: string;
}

/**
 * Draws one card for either subject; the caller supplies both wordings and the state picks one.
 */
function AccessibilityInfo({ state, accessible, inaccessible, testID }: AccessibilityInfoProps) {
  // Unknown must be handled first, or it would fall into the warning branch below.
  if (state === 'Unknown') return null;
  // Any state other than "Accessible" gets the warning look here. The rest, `picture`, gathers
  // icon, scale and the two colours, which go to IconCard together.
  const { text, accessibilityLabel, ...picture } =
    state === 'Accessible'
      ? { ...accessible, fillColor: Colors.squidInk, backgroundColor: Colors.heavenBlue }
      : { ...inaccessible, ...warning };
  return (
    <Card padding={styleConsts.spacing4} style={styles.card} testID={testID}>
      <IconCard {...picture} size="normal" />
      <Text variant="label" accessibilityLabel={accessibilityLabel} style={styles.text}>
        {text}
      </Text>
    </Card>
  );
}

/**
 * Shared by both subjects, so a change here alters the wheelchair and the visual card alike. Being
 * declared below its use is no problem, as it is read only on rendering.
 */
const warning = {
  icon: Icons.warningCircle,
  iconScale: 0.65,
  fillColor: Colors.bloodMoon,
  backgroundColor: Colors.lightOrange,
};

/**
 * Uses the warning icon directly instead of through IconCard, because here the whole card has the
 * warning background.
 */
function NoAccessibilityInfo() {
  const { text, accessibilityLabel } = i18n.departures.stopDetails.unknownAccessibility;
  return (
    <Card backgroundColor={Colors.lightOrange} style={styles.card} testID="no-accessibility-info">
      <Icons.warningCircle fill={Colors.bloodMoon} style={iconSizeStyles.large} />
      <Text
        variant="labelBold"
        color={Colors.bloodMoon}
        accessibilityLabel={accessibilityLabel}
        style={flexStyles.shrink1}
      >
        {text}
      </Text>
    </Card>
  );
}

/**
 * maxWidth on the card and flexShrink on the text work together: a long text wraps within the card
 * instead of pushing it past the row.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: styleConsts.spacing4 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: styleConsts.spacing4,
  },
});
