/*
 * Shows a text field for the number of an OV-chipkaart and reports each change to its parent. What
 * is typed is reduced to digits, kept in state and shown again in groups of four. The parent gets
 * a number only when it is complete and valid, and a message about the input waits until the field
 * has lost focus.
 */
import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { FormError } from '@/design-system/form/FormError';
import { TextInput, type TextInputHandle } from '@/design-system/form/TextInput';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { cleanCardNumber, formatCardNumberForDisplay, isCardValid } from './cardNumber';

interface Props {
  ref?: Ref<TextInputHandle>;
  /** What the field starts with; later changes are not followed. */
  cardNumber?: string;
  /**
   * `validNumber` is sixteen digits without spaces, beginning with 3528, or undefined as long as
   * the input is not that. `typedText` is the text as the field gave it, spaces included.
   */
  onChange: (validNumber: string | undefined, typedText: string) => void;
  style?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<ViewStyle>;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmit?: () => void;
}

export function OVChipCardInputField({
  ref,
  cardNumber,
  onChange,
  style,
  errorStyle,
  onFocus,
  onBlur,
  onSubmit,
}: Props) {
  // Digits without the spaces: sixteen at most, shown with three spaces between the groups, which
  // makes the `maxLength` of 19.
  const [digits, setDigits] = useState(cleanCardNumber(cardNumber ?? ''));
  // True from losing focus until the next focus or change, so that nobody is corrected halfway
  // through a number.
  const [isLeft, setIsLeft] = useState(false);
  const showsHint = isLeft && digits === '';
  const showsError = isLeft && digits !== '' && !isCardValid(digits);
  const texts = i18n.menu.ovChipCardSettings;

  function change(text: string) {
    const cleaned = cleanCardNumber(text);
    setIsLeft(false);
    setDigits(cleaned);
    // Judges `cleaned` and not `digits`, which holds the previous input until the next render.
    onChange(isCardValid(cleaned) ? cleaned : undefined, text);
  }

  return (
    <View style={flexStyles.gap4}>
      <TextInput
        ref={ref}
        containerStyle={[style, showsError && [styles.error, errorStyle]]}
        icon={{ icon: Icons.ovCard, fill: Colors.whaleGrey, style: iconSizeStyles.large }}
        textInputProps={{
          value: formatCardNumberForDisplay(digits),
          placeholder: texts.cardNumberField.placeholder,
          accessibilityLabel: texts.chipCardNumber,
          maxLength: 19,
          keyboardType: 'number-pad',
          autoComplete: 'off',
          testID: 'card-number-input',
          onChangeText: change,
          onSubmitEditing: onSubmit,
          onFocus() {
            setIsLeft(false);
            onFocus?.();
          },
          onBlur() {
            setIsLeft(true);
            onBlur?.();
          },
        }}
      />
      {showsHint && <Text variant="label">{texts.cardNumberField.label}</Text>}
      {showsError && <FormError>{texts.cardNumberField.invalid}</FormError>}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { borderColor: Colors.warningRed, borderWidth: 1 },
});
