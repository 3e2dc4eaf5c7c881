import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import type { IconComponent } from '../icons/IconComponent';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { MenuButtonTemplate, type MenuButtonTemplateProps } from './MenuButtonTemplate';

export interface MenuDragButtonProps extends Omit<MenuButtonTemplateProps, 'leftSide' | 'rightSide'> {
  iconLeft: IconComponent;
  /** Called as soon as a finger touches the handle. */
  onDrag?: () => void;
  dragAccessibilityLabel?: string;
}

/** The handle lies over the row, not in it: a screen reader doesn't reach a button within a button. */
export function MenuDragButton({ iconLeft, onDrag, dragAccessibilityLabel, testID, ...rest }: MenuDragButtonProps) {
  return (
    <View>
      <MenuButtonTemplate
        {...rest}
        testID={testID}
        leftSide={<BoxCenteredIcon icon={iconLeft} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />}
        rightSide={<View style={iconSizeStyles.extraLarge} />}
      />
      <Pressable
        hitSlop={15}
        onPressIn={onDrag}
        accessibilityLabel={dragAccessibilityLabel}
        testID={testID && `${testID}-drag`}
        style={({ pressed }) => [styles.handle, pressed && styles.pressed]}
      >
        <BoxCenteredIcon
          icon={Icons.moreBurger}
          fill={Colors.squidInk}
          iconScale={0.75}
          style={iconSizeStyles.extraLarge}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    top: 0,
    right: styleConsts.spacing8,
    bottom: 0,
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
