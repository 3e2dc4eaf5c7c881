/*
 * An orange card with a warning triangle, which the cart uses to say that it is full or empty.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';

/**
 * The text takes the width that the icon leaves, so a long message wraps beside the triangle
 * instead of running off the card. The same dark orange colours both.
 */
export function CartWarning({ text }: { text: string }) {
  return (
    <Card backgroundColor={Colors.lightOrange} padding={styleConsts.spacing12} style={styles.card}>
      <Icons.warningTriangle fill={Colors.superDarkOrange} style={iconSizeStyles.large} />
      <Announcement variant="labelBold" color={Colors.superDarkOrange} style={flexStyles.flex1}>
        {text}
      </Announcement>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
});
