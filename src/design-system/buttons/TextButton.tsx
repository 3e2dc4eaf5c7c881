import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '../icons/IconComponent';
import { Spinner } from '../spinner/Spinner';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { type IconSize, styleConsts } from '../style/styleConsts';
import { Text, type TextProps } from '../typography/Text';
import type { TextVariant } from '../typography/textVariantStyles';
import { Button, type ButtonProps } from './Button';
import { type ButtonSize, buttonSpinnerStyles, buttonTextStyles } from './buttonStyles';
import { type ButtonVariant, getVariantStyle } from './getVariantStyle';

export interface TextButtonProps
  extends Omit<ButtonProps, 'children'>,
    Pick<TextProps, 'maxFontSizeMultiplier' | 'numberOfLines'> {
  text: string;
  variant: ButtonVariant;
  iconLeft?: IconComponent;
  iconRight?: IconComponent;
  isLoading?: boolean;
}

const looks: Record<ButtonSize, { textVariant: TextVariant; iconSize: IconSize }> = {
  normal: { textVariant: 'callToAction', iconSize: 'large' },
  small: { textVariant: 'callToActionSmall', iconSize: 'normal' },
};

export function TextButton({
  text,
  variant,
  size = 'normal',
  iconLeft: IconLeft,
  iconRight: IconRight,
  disabled,
  isLoading = false,
  accessibilityLabel,
  maxFontSizeMultiplier,
  numberOfLines,
  style,
  ...rest
}: TextButtonProps) {
  const isDisabled = Boolean(disabled) || isLoading;
  const { textVariant, iconSize } = looks[size];
  const { margin } = styleConsts.icon[iconSize];
  return (
    <Button
      {...rest}
      variant={variant}
      size={size}
      disabled={isDisabled}
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading || undefined}
      style={(state) => [styles.button, typeof style === 'function' ? style(state) : style]}
    >
      {({ pressed }) => {
        const { color } = getVariantStyle(variant, pressed, isDisabled);
        return (
          <>
            {isLoading && <Spinner color={color} style={buttonSpinnerStyles.centered} />}
            <View style={[styles.content, isLoading && styles.hidden]} testID="button-content">
              {IconLeft && (
                <IconLeft
                  fill={color}
                  style={[iconSizeStyles[iconSize], { marginVertical: margin, marginRight: margin }]}
                />
              )}
              <Text
                variant={textVariant}
                color={color}
                align="center"
                maxFontSizeMultiplier={maxFontSizeMultiplier}
                numberOfLines={numberOfLines}
                accessibilityLabel={accessibilityLabel ?? text}
                style={buttonTextStyles[size]}
              >
                {text}
              </Text>
              {IconRight && (
                <IconRight
                  fill={color}
                  style={[iconSizeStyles[iconSize], { marginVertical: margin, marginLeft: margin }]}
                />
              )}
            </View>
          </>
        );
      }}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 0 },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  hidden: { opacity: 0 },
});
