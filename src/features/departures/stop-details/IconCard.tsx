/*
 * Draws an icon centred on a coloured, rounded card, with the icon's scale and both colours chosen
 * by the caller.
 */
import { type ColorValue, StyleSheet } from 'react-native';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { type IconSize, styleConsts } from '@/design-system/style/styleConsts';

interface Props {
  icon: IconComponent;
  iconScale: number;
  fillColor: ColorValue;
  backgroundColor: ColorValue;
  size?: IconSize;
}

/**
 * The size sets the card and defaults to 'extraLarge'; iconScale is passed on separately. The
 * background comes last in the style list, so it wins over the styles before it.
 */
export function IconCard({ icon, iconScale, fillColor, backgroundColor, size = 'extraLarge' }: Props) {
  return (
    <BoxCenteredIcon
      icon={icon}
      iconScale={iconScale}
      fill={fillColor}
      style={[iconSizeStyles[size], styles.card, { backgroundColor }]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: styleConsts.borderRadius8 },
});
