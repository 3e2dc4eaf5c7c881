import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import type { IconComponent } from '../icons/IconComponent';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { MenuButtonTemplate, type MenuButtonTemplateProps } from './MenuButtonTemplate';

export interface MenuDragButtonProps extends Omit<MenuButtonTemplateProps, 'leftSide' | 'rightSide'> {
  iconLeft: IconComponent;
  /** Called as soon as a finger touches the handle. */
  onDrag?: () => void;
  dragAccessibilityLabel?: string;
}

export function MenuDragButton({ iconLeft, onDrag, dragAccessibilityLabel, testID, ...rest }: MenuDragButtonProps) {
  return (
    <MenuButtonTemplate
      {...rest}
      testID={testID}
      leftSide={<BoxCenteredIcon icon={iconLeft} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />}
      rightSide={
        <Pressable
          hitSlop={15}
          onPressIn={onDrag}
          accessibilityLabel={dragAccessibilityLabel}
          testID={testID && `${testID}-drag`}
        >
          <BoxCenteredIcon
            icon={Icons.moreBurger}
            fill={Colors.squidInk}
            iconScale={0.75}
            style={iconSizeStyles.extraLarge}
          />
        </Pressable>
      }
    />
  );
}
