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
}

/** Takes an amount in euros, and reports it only when it is valid. */
export function CurrencyInputField({ label, placeholder, validate, onChange }: Props) {
  const [text, setText] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);

  function amountOf(amountText: string): number | undefined {
    const euros = currencyInputToNumber(amountText);
    return isValidCurrencyInput(amountText) && validate(euros) ? euros : undefined;
  }

  function change(typed: string) {
    const kept = keepAmount(typed);
    setIsInvalid(false);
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
        onFocus: () => setIsInvalid(false),
        onBlur: () => setIsInvalid(amountOf(text) === undefined),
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
  const kept = typed.replace(/[^\d.,]/g, '');
  return kept.replace(/[.,]/g, (separator, place) => (place === kept.search(/[.,]/) ? separator : ''));
}
