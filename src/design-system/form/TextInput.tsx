import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type FocusEvent,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { scaleTextStyle } from '@/platform/text-size/scaleTextStyle';
import { Colors } from '../colors/Colors';
import { BoxCenteredIcon, type BoxCenteredIconProps } from '../icons/BoxCenteredIcon';
import { Icons } from '../icons/Icons';
import { Pressable } from '../pressable/Pressable';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { styleConsts } from '../style/styleConsts';
import { textVariantStyles } from '../typography/textVariantStyles';

export interface TextInputHandle {
  focus(): void;
  clear(): void;
  blur(): void;
}

export interface TextInputProps {
  ref?: Ref<TextInputHandle>;
  textInputProps?: PlatformTextInputProps;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands at the right end while there is nothing to clear. */
  icon?: BoxCenteredIconProps;
  testID?: string;
}

const largestFontScale = 1.8;

export function TextInput({
  ref,
  textInputProps = {},
  containerStyle,
  icon,
  testID = 'text-input-container',
}: TextInputProps) {
  const input = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Follows typing and clearing only, not a value that the caller sets later.
  const [isFilled, setIsFilled] = useState(Boolean(textInputProps.value));
  // One that opens with the keyboard up has to tell what it is for until something is typed.
  const isInUse = isFilled || (isFocused && !textInputProps.autoFocus);

  const focus = () => {
    input.current?.focus();
    setIsFocused(true);
    textInputProps.onFocus?.({} as FocusEvent);
  };
  const clear = () => {
    input.current?.clear();
    setIsFilled(false);
    textInputProps.onChangeText?.('');
  };
  useImperativeHandle(ref, () => ({ focus, clear, blur: () => input.current?.blur() }));

  return (
    <Pressable
      onPress={focus}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      style={[styles.container, isFocused ? styles.containerFocused : styles.containerAtRest, containerStyle]}
      testID={testID}
    >
      <PlatformTextInput
        placeholderTextColor={Colors.whaleGrey}
        maxLength={200}
        accessibilityLabel={textInputProps.placeholder}
        testID="text-input"
        maxFontSizeMultiplier={largestFontScale}
        {...textInputProps}
        ref={input}
        placeholder={isInUse ? undefined : textInputProps.placeholder}
        onFocus={(event) => {
          textInputProps.onFocus?.(event);
          setIsFocused(true);
        }}
        onBlur={(event) => {
          textInputProps.onBlur?.(event);
          setIsFocused(false);
        }}
        onChangeText={(text) => {
          textInputProps.onChangeText?.(text);
          setIsFilled(text !== '');
        }}
        style={scaleTextStyle([styles.input, textInputProps.style], largestFontScale)}
      />
      {isInUse ? (
        <Pressable
          onPress={() => {
            clear();
            focus();
          }}
          hitSlop={10}
          // While there is nothing to clear it leaves with the focus, which would lose the next key's way.
          tabIndex={isFilled ? 0 : -1}
          accessibilityLabel={i18n.components.textInput.clearButton.accessibilityLabel}
          style={({ pressed }) => pressed && styles.pressed}
          testID="text-input-clear"
        >
          <BoxCenteredIcon icon={Icons.cross} fill={Colors.whaleGrey} iconScale={0.7} style={iconSizeStyles.large} />
        </Pressable>
      ) : (
        icon && <BoxCenteredIcon {...icon} />
      )}
    </Pressable>
  );
}

const { lineHeight: _lineHeight, ...inputText } = textVariantStyles.labelBold;

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    height: styleConsts.textFieldHeight,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  // The padding makes up for the thinner border, so that the text stays where it is.
  containerAtRest: { borderColor: Colors.squidInk, borderWidth: 0.5, padding: 1.5, paddingHorizontal: 16 },
  containerFocused: { borderColor: Colors.bloodOrange, borderWidth: 2, padding: 0, paddingHorizontal: 14.5 },
  pressed: { opacity: 0.6 },
  input: {
    ...inputText,
    flex: 1,
    minWidth: 0,
    paddingVertical: styleConsts.spacing8,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
