/*
 * A labelled text field for the shop's forms, with ready-made input props for an e-mail address.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { TextInput } from '@/design-system/form/TextInput';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props extends TextInputProps {
  label: string;
  isInvalid?: boolean;
}

export const emailInput: TextInputProps = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  textContentType: 'emailAddress',
  autoCapitalize: 'none',
  autoCorrect: false,
};

/**
 * The visible label is hidden from screen readers because the input already carries the same
 * words. `input` is spread last, so a caller can replace the limit of 320 characters. A missing
 * `value` becomes an empty string, which keeps the input controlled.
 */
export function FormTextField({ label, isInvalid, value = '', ...input }: Props) {
  return (
    <View style={styles.field}>
      <Text variant="labelBold" aria-hidden>
        {label}
      </Text>
      <TextInput
        containerStyle={isInvalid && styles.invalid}
        textInputProps={{ maxLength: 320, accessibilityLabel: label, value, ...input }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: styleConsts.spacing4 },
  invalid: { borderColor: Colors.warningRed, borderWidth: 2, paddingHorizontal: 14.5 },
});
