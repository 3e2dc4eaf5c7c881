import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { Text } from '../typography/Text';
import { menuStyles } from './menuStyles';

export interface MenuButtonTemplateProps extends Pick<PressableProps, 'accessibilityRole' | 'aria-checked'> {
  label: string | ReactElement;
  leftSide?: ReactNode;
  rightSide?: ReactNode;
  /** Stands beside the label. */
  extraItem?: ReactNode;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

export function MenuButtonTemplate({
  label,
  leftSide,
  rightSide,
  extraItem,
  onPress,
  testID,
  style,
  disabled = false,
  ...accessibility
}: MenuButtonTemplateProps) {
  return (
    <Pressable
      {...accessibility}
      testID={testID ?? (typeof label === 'string' ? `menu-button-${label}` : undefined)}
      onPress={onPress}
      disabled={disabled}
      style={({ pressed }) => [menuStyles.button, pressed && { backgroundColor: Colors.grey }, style]}
    >
      <View style={menuStyles.iconAndTextContainer}>
        {leftSide}
        {typeof label === 'string' ? (
          <Text variant="paragraphBold" style={menuStyles.shrinkIfNeeded}>
            {label}
          </Text>
        ) : (
          label
        )}
        {extraItem}
      </View>
      {rightSide}
    </Pressable>
  );
}
