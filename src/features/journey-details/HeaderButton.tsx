/*
 * Draws a white icon as a button for a screen's header. The caller gives the icon, the action and
 * the label.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Pressable, type PressableProps } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';

/**
 * Style and hitSlop are not among the props, so the look and the touch area, 20 beyond each edge,
 * are the same on all screens.
 */
interface Props extends Pick<PressableProps, 'onPress' | 'accessibilityLabel' | 'testID'> {
  icon: IconComponent;
}

/** An icon to press at the right of a screen's header. */
export function HeaderButton({ icon: Icon, ...pressable }: Props) {
  return (
    <Pressable {...pressable} hitSlop={20} style={styles.button}>
      <Icon fill={Colors.white} style={iconSizeStyles.large} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: styleConsts.spacing12 },
});
