/*
 * The white rounded frame that cart lines share, with details at the right and room for a picture
 * at the left.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';

interface Props {
  /** Stands in a dark column at the left; without it there is none. */
  picture?: ReactNode;
  /**
   * Applied after the column's own style, so it can replace the dark background.
   */
  pictureColumnStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CartCard({ picture, pictureColumnStyle, children }: Props) {
  return (
    <View style={styles.card} testID="cart-item">
      {picture && <View style={[styles.pictureColumn, pictureColumnStyle]}>{picture}</View>}
      <View style={styles.details}>{children}</View>
    </View>
  );
}

/**
 * Hiding the overflow cuts the picture column's square corners to the card's rounding; without it
 * they would stick out at the left.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  pictureColumn: { width: 60, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.deepOcean },
  details: { flex: 1, gap: styleConsts.spacing8, padding: styleConsts.spacing12 },
});
