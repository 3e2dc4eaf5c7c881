import { type Ref, useState } from 'react';
import {
  type ColorValue,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { i18n } from '@/localisation/v2/i18n';
import { scaleTextStyle } from '@/platform/text-size/scaleTextStyle';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import type { IconComponent } from '../icons/IconComponent';
import { Pressable } from '../pressable/Pressable';
import { Fonts } from '../typography/Fonts';

interface TextFieldProps extends Omit<PlatformTextInputProps, 'style'> {
  ref?: Ref<PlatformTextInput>;
  value: string;
  onChangeText: (text: string) => void;
  disabled?: boolean;
  icon?: IconComponent;
  iconPosition?: 'left' | 'right';
  clearBtn?: boolean;
  textColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The largest text that the field's fixed height holds. */
const largestFontScale = 1.5;

type FieldState = 'default' | 'focused' | 'filled' | 'disabled';

/** The text field of the older forms; new ones use `TextInput`. */
export function TextField({
  value,
  onChangeText,
  disabled = false,
  icon: Icon,
  iconPosition = 'right',
  clearBtn,
  textColor,
  keyboardType,
  autoCapitalize,
  onFocus,
  onBlur,
  style,
  ...rest
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const state: FieldState = disabled ? 'disabled' : isFocused ? 'focused' : value ? 'filled' : 'default';
  const { box, text, shadow, icon } = looks[state];

  return (
    <View style={[styles.box, shadow, box, style]}>
      <PlatformTextInput
        autoComplete="off"
        autoCorrect={false}
        accessibilityLabel={rest.placeholder}
        placeholderTextColor={disabled ? PreRedesignColors.dolphinGrey : PreRedesignColors.unNamedGrey}
        maxFontSizeMultiplier={largestFontScale}
        {...rest}
        value={value}
        onChangeText={onChangeText}
        keyboardType={keyboardType}
        autoCapitalize={autoCapitalize ?? (keyboardType === 'email-address' ? 'none' : undefined)}
        editable={!disabled}
        focusable={!disabled}
        onFocus={(event) => {
          onFocus?.(event);
          setIsFocused(true);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setIsFocused(false);
        }}
        style={scaleTextStyle(
          [styles.input, { color: textColor ?? text }, Icon && iconPosition === 'left' && styles.inputBesideIcon],
          largestFontScale,
        )}
      />
      {Icon && (
        <View style={[styles.icon, iconPosition === 'left' ? styles.iconLeft : styles.iconRight]}>
          <Icon fill={icon} style={styles.picture} />
        </View>
      )}
      {clearBtn && value !== '' && (
        <Pressable
          onPress={() => onChangeText('')}
          accessibilityLabel={i18n.components.textInput.clearButton.accessibilityLabel}
          hitSlop={{ left: 14, top: 2, bottom: 2 }}
          style={({ pressed }) => [styles.clearButton, pressed && styles.pressed]}
          testID="inputClearButton"
        >
          <View style={styles.clearDisc}>
            <Svg viewBox="0 0 7 7" style={styles.clearCross}>
              <Path d="M1 1 6 6M6 1 1 6" stroke={PreRedesignColors.white} strokeWidth={1.5} strokeLinecap="round" />
            </Svg>
          </View>
        </Pressable>
      )}
    </View>
  );
}

const { deepGrey, dolphinGrey, brandBlue } = PreRedesignColors;

const shadowIn = (shadowColor: string): ViewStyle => ({
  shadowColor,
  shadowRadius: 5,
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.05,
});

const looks: Record<FieldState, { box: ViewStyle; text: ColorValue; shadow: ViewStyle; icon: ColorValue }> = {
  default: { box: { borderWidth: 0.5 }, text: deepGrey, shadow: shadowIn(deepGrey), icon: deepGrey },
  focused: {
    box: { borderWidth: 1, borderColor: brandBlue },
    text: deepGrey,
    shadow: shadowIn(brandBlue),
    icon: brandBlue,
  },
  filled: { box: { borderWidth: 1 }, text: deepGrey, shadow: shadowIn(deepGrey), icon: deepGrey },
  disabled: {
    box: { borderWidth: 0.5, borderColor: dolphinGrey },
    text: dolphinGrey,
    shadow: { shadowOpacity: 0 },
    icon: dolphinGrey,
  },
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderRadius: 6,
    backgroundColor: PreRedesignColors.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 6,
    borderWidth: 0.5,
    borderColor: PreRedesignColors.white,
    backgroundColor: PreRedesignColors.transparent,
    fontFamily: Fonts.default,
    fontSize: 16,
    overflow: 'hidden',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  inputBesideIcon: { paddingLeft: 48 },
  icon: { position: 'absolute', pointerEvents: 'none' },
  iconLeft: { left: 12 },
  iconRight: { right: 12 },
  picture: { width: 24, height: 24 },
  clearButton: { width: 30, height: 40, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  clearDisc: {
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#cbcbcb',
  },
  clearCross: { width: 7, height: 7 },
});
