import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { WaitMagazines } from '@/design-system/pictures/WaitMagazines';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { crossSize, WaitOffer } from './WaitOffer';

export function BigWaitCta({ style }: { style?: StyleProp<ViewStyle> }) {
  const hasPicture = !hasLargeText();
  return (
    <WaitOffer style={style} contentStyle={[styles.card, !hasPicture && styles.textOnly]} testID="big-wait-cta">
      {hasPicture && (
        <View style={styles.pictureBox}>
          <WaitMagazines style={styles.picture} />
        </View>
      )}
      <Text variant="labelBold" color={Colors.white} style={flexStyles.flex1}>
        {i18n.wait.cta.big.title}
      </Text>
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.large} />
    </WaitOffer>
  );
}

const { spacing4, spacing8, spacing24, borderRadius8 } = styleConsts;

const styles = StyleSheet.create({
  card: {
    gap: spacing4,
    minHeight: 82,
    padding: spacing8,
    paddingLeft: spacing24,
    overflow: 'hidden',
    borderRadius: borderRadius8,
  },
  // Otherwise the picture keeps the text clear of the cross.
  textOnly: { paddingLeft: crossSize },
  // The magazines stick out of their box, and the card cuts them off at its lower edge.
  pictureBox: { width: 120, height: 50 },
  picture: { position: 'absolute', top: -18, width: 120, height: 120 },
});
