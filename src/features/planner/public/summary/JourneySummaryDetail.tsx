/*
 * Draws a small icon with an optional text beside it, both in the same colour.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  icon: IconComponent;
  /**
   * When missing or empty, the icon stands alone and no text element is made. A text such as "0x"
   * is not empty and is shown.
   */
  text?: string;
  color?: string;
  /**
   * Sets both the size of the icon's box and the gap to the text, but not the size of the text.
   */
  size?: 'normal' | 'small';
  iconScale?: number;
}

/** For the eye only: what it stands in says it in words. */
export function JourneySummaryDetail({ icon, text, color = Colors.squidInk, size = 'normal', iconScale = 0.8 }: Props) {
  return (
    <View style={[styles.row, { gap: size === 'small' ? styleConsts.spacing4 : styleConsts.spacing8 }]}>
      <BoxCenteredIcon icon={icon} fill={color} iconScale={iconScale} style={iconSizeStyles[size]} />
      {text ? (
        <Text variant="label" color={color}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
