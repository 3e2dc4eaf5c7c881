import { useState } from 'react';
import { TextInput } from '@/design-system/form/TextInput';
import { i18n } from '@/localisation/v1/i18n';
import { getSrfIdFromString, isValidSrfId } from '../public/back-office/srfId';
import { fieldStyles } from './fieldStyles';

interface Props {
  onChange(code: string | undefined): void;
  isInvalid: boolean;
  /** Tells whether the traveller has left the field with something wrong in it. */
  onInvalid(isInvalid: boolean): void;
}

/** Takes a reference code, also out of a whole line of a bank statement, and reports it only when it is complete. */
export function SrfIdInputField({ onChange, isInvalid, onInvalid }: Props) {
  const [text, setText] = useState('');
  const { title, placeholder } = i18n.components.emvOnboarding.enterCodeScreen.textfield.code;

  function change(typed: string) {
    const code = getSrfIdFromString(typed);
    onInvalid(false);
    setText(code ?? typed);
    onChange(code);
  }

  return (
    <TextInput
      containerStyle={[isValidSrfId(text) && fieldStyles.recognised, isInvalid && fieldStyles.invalid]}
      textInputProps={{
        value: text,
        onChangeText: change,
        onFocus: () => onInvalid(false),
        onBlur: () => onInvalid(!isValidSrfId(text)),
        placeholder,
        accessibilityLabel: title,
        autoCapitalize: 'characters',
        autoCorrect: false,
        // A pasted statement would else be cut off before its code.
        maxLength: 2000,
      }}
    />
  );
}
