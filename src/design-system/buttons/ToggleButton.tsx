import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon } from '../icons/BoxCenteredIcon';
import type { IconComponent } from '../icons/IconComponent';
import { Pressable } from '../pressable/Pressable';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { type IconSize, styleConsts } from '../style/styleConsts';
import { Text } from '../typography/Text';

interface ToggleButtonProps {
  text?: string;
  icon: IconComponent;
  value: boolean;
  onChange: (next: boolean) => void;
  a11yLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  size?: IconSize;
  maxFontSizeMultiplier?: number;
}

const smallestTarget = 44;

export function ToggleButton({
  text,
  icon,
  value,
  onChange,
  a11yLabel,
  testID,
  style,
  textStyle,
  size = 'extraLarge',
  maxFontSizeMultiplier,
}: ToggleButtonProps) {
  return (
    <Pressable
      testID={testID ?? `toggle-button-${text}`}
      accessibilityRole="switch"
      accessibilityLabel={a11yLabel ?? text}
      accessibilityState={{ checked: value }}
      onPress={() => onChange(!value)}
      hitSlop={Math.max(0, (smallestTarget - styleConsts.icon[size].size) / 2 - styleConsts.spacing8)}
      style={[styles.column, style]}
    >
      {({ pressed }) => (
        <>
          <View
            style={[
              styles.button,
              pressed && styles.pressed,
              value && (pressed ? styles.switchedOnPressed : styles.switchedOn),
            ]}
          >
            <BoxCenteredIcon icon={icon} fill={value ? Colors.white : Colors.squidInk} style={iconSizeStyles[size]} />
          </View>
          {text ? (
            <Text
              variant={value ? 'labelBold' : 'label'}
              align="center"
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={textStyle}
            >
              {text}
            </Text>
          ) : null}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: styleConsts.spacing8 },
  button: { borderRadius: styleConsts.borderRadius8, padding: styleConsts.spacing8, backgroundColor: Colors.white },
  pressed: { backgroundColor: Colors.heavenBlue },
  switchedOn: { backgroundColor: Colors.squidInk },
  switchedOnPressed: { backgroundColor: Colors.royalBlue },
});
