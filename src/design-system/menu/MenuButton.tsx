import { type ColorValue, StyleSheet } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import type { IconComponent } from '../icons/IconComponent';
import { Icons } from '../icons/Icons';
import { Spinner } from '../spinner/Spinner';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { MenuButtonTemplate, type MenuButtonTemplateProps } from './MenuButtonTemplate';

export interface MenuButtonProps extends Omit<MenuButtonTemplateProps, 'leftSide' | 'rightSide' | 'disabled'> {
  iconLeft?: IconComponent;
  iconLeftFill?: ColorValue;
  /** In place of the chevron; "empty" for none. */
  overrideIconRight?: IconComponent | 'empty';
  iconRightScale?: number;
  isLoading?: boolean;
}

export function MenuButton({
  iconLeft,
  iconLeftFill = Colors.squidInk,
  overrideIconRight = Icons.chevronRight,
  iconRightScale = 0.48,
  isLoading = false,
  ...rest
}: MenuButtonProps) {
  const leftIcon = iconLeft && (
    <BoxCenteredIcon
      icon={iconLeft}
      fill={iconLeftFill}
      style={iconSizeStyles.extraLarge}
      testID="menu-button-icon-left"
    />
  );
  const rightIcon = overrideIconRight !== 'empty' && (
    <BoxCenteredIcon
      icon={overrideIconRight}
      fill={Colors.squidInk}
      iconScale={iconRightScale}
      style={iconSizeStyles.extraLarge}
      testID="menu-button-icon-right"
    />
  );
  return (
    <MenuButtonTemplate
      {...rest}
      disabled={isLoading}
      leftSide={isLoading ? <Spinner style={styles.spinner} /> : leftIcon}
      rightSide={rightIcon}
    />
  );
}

const styles = StyleSheet.create({
  spinner: { width: 32 },
});
