/*
 * Draws a text field for an amount in euros and turns what is typed into a number. The text lives
 * here, while the parent holds the amount and whether the field is marked invalid. Each change is
 * first stripped to digits and one separator, then parsed, checked and reported.
 */
import { __iconData as euro } from 'lucide-react-native/icons/euro';
import { useState } from 'react';
import { currencyInputToNumber, isValidCurrencyInput } from '@/app/formatting/money';
import { Colors } from '@/design-system/colors/Colors';
import { TextInput } from '@/design-system/form/TextInput';
import { lineIcon } from '@/design-system/icons/lineIcon';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { fieldStyles } from './fieldStyles';

const EuroIcon = lineIcon(() => euro);

interface Props {
  label: string;
  placeholder: string;
  validate(euros: number): boolean;
  onChange(euros: number | undefined): void;
  isInvalid: boolean;
  /** Tells whether the traveller has left the field with something wrong in it. */
  onInvalid(isInvalid: boolean): void;
}

/** Takes an amount in euros, and reports it only when it is valid. */
export function CurrencyInputField({ label, placeholder, validate, onChange, isInvalid, onInvalid }: Props) {
  const [text, setText] = useState('');

  // The form of the text and the caller's own rule must both hold. With a rule of more than zero,
  // "0,00" gives `undefined`.
  function amountOf(amountText: string): number | undefined {
    const euros = currencyInputToNumber(amountText);
    return isValidCurrencyInput(amountText) && validate(euros) ? euros : undefined;
  }

  // Reports `undefined` too, so the parent drops an earlier amount once the text is no longer
  // valid. The mark goes away while typing and can return only on blur.
  function change(typed: string) {
    const kept = keepAmount(typed);
    onInvalid(false);
    setText(kept);
    onChange(amountOf(kept));
  }

  return (
    <TextInput
      containerStyle={isInvalid && fieldStyles.invalid}
      icon={{ icon: EuroIcon, fill: Colors.whaleGrey, style: iconSizeStyles.large }}
      textInputProps={{
        value: text,
        onChangeText: change,
        onFocus: () => onInvalid(false),
        onBlur: () => onInvalid(amountOf(text) === undefined),
        placeholder,
        accessibilityLabel: label,
        keyboardType: 'decimal-pad',
        returnKeyType: 'done',
      }}
    />
  );
}

/** The digits, and the first separator. */
function keepAmount(typed: string): string {
  // "€ 5,2.5" becomes "5,2.5" here.
  const kept = typed.replace(/[^\d.,]/g, '');
  // `kept` itself doesn't change during the replacing, so the search finds the same first
  // separator each time. In "5,2.5" that is place 1; the point at place 3 goes, which leaves
  // "5,25".
  return kept.replace(/[.,]/g, (separator, place) => (place === kept.search(/[.,]/) ? separator : ''));
}
