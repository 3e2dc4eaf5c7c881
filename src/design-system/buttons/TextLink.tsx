import { type ColorValue, StyleSheet } from 'react-native';
import { Colors } from '../colors/Colors';
import type { IconComponent } from '../icons/IconComponent';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { flexStyles } from '../style/flexStyles';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';

interface Props
  extends Pick<
    PressableProps,
    'onPress' | 'accessibilityRole' | 'accessibilityLabel' | 'disabled' | 'hitSlop' | 'testID'
  > {
  text: string;
  color?: ColorValue;
  icon?: IconComponent;
}

/** A bold, underlined text that can be pressed. */
export function TextLink({ text, color = Colors.royalBlue, icon: Icon, ...pressable }: Props) {
  return (
    <Pressable
      hitSlop={styleConsts.spacing12}
      {...pressable}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text variant="link" color={color} style={flexStyles.shrink1}>
        {text}
      </Text>
      {Icon && <Icon fill={color} style={iconSizeStyles.small} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing4 },
  pressed: { opacity: 0.6 },
});
