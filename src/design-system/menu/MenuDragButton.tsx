import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import type { IconComponent } from '../icons/IconComponent';
import { DragHandle } from '../reordering/DragHandle';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { MenuButtonTemplate, type MenuButtonTemplateProps } from './MenuButtonTemplate';

interface MenuDragButtonProps extends Omit<MenuButtonTemplateProps, 'leftSide' | 'rightSide'> {
  iconLeft?: IconComponent;
  /** Tells what a press does. */
  iconRight?: IconComponent;
  dragAccessibilityLabel: string;
}

/** A row of a `ReorderableList`. The handle lies over it, not in it: a screen reader doesn't reach into a button. */
export function MenuDragButton({ iconLeft, iconRight, dragAccessibilityLabel, testID, ...rest }: MenuDragButtonProps) {
  return (
    <View>
      <MenuButtonTemplate
        {...rest}
        testID={testID}
        leftSide={
          iconLeft && <BoxCenteredIcon icon={iconLeft} fill={Colors.squidInk} style={iconSizeStyles.extraLarge} />
        }
        rightSide={
          <View style={styles.rightSide}>
            {iconRight && (
              <BoxCenteredIcon
                icon={iconRight}
                fill={Colors.squidInk}
                iconScale={0.6}
                style={iconSizeStyles.extraLarge}
              />
            )}
          </View>
        }
      />
      <DragHandle accessibilityLabel={dragAccessibilityLabel} testID={testID && `${testID}-drag`} />
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as the handle.
  rightSide: { paddingRight: 48 },
});
