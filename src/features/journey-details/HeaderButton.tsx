import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Pressable, type PressableProps } from '@/design-system/pressable/Pressable';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';

interface Props extends Pick<PressableProps, 'onPress' | 'accessibilityLabel' | 'testID'> {
  icon: IconComponent;
  isLoading?: boolean;
}

/** An icon to press at the right of a screen's header. */
export function HeaderButton({ icon: Icon, isLoading, ...pressable }: Props) {
  if (isLoading) return <Spinner color={Colors.white} style={styles.button} />;
  return (
    <Pressable {...pressable} hitSlop={20} style={styles.button}>
      <Icon fill={Colors.white} style={iconSizeStyles.large} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: styleConsts.spacing12 },
});
