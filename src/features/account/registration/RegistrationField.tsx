/*
 * Draws one labelled input of the registration form and keeps no state: the value comes in and
 * each change goes out through onChange. The name picks the title, the keyboard traits and the
 * test ID, while inOrder supplies the ref and key props that tie the input to its neighbours.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { TextInput } from '@/design-system/form/TextInput';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { FieldEntry } from '../views/FieldEntry';
import { type FieldTraits, fieldTraits, type PersonField } from '../views/personFields';
import type { FieldInOrder } from '../views/useFieldOrder';

interface Props {
  name: PersonField | 'email';
  value: string | undefined;
  onChange: (text: string) => void;
  isAtFault: boolean;
  inOrder: FieldInOrder;
}

/**
 * Starts from the shared traits, gives mobileNumber its own maxLength of 40 and adds email, which
 * PersonField doesn't cover.
 */
const traits: Record<Props['name'], FieldTraits> = {
  ...fieldTraits,
  mobileNumber: { ...fieldTraits.mobileNumber, maxLength: 40 },
  email: {
    maxLength: 100,
    autoComplete: 'email',
    textContentType: 'emailAddress',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
};

/**
 * The default of '' keeps the input controlled while the user record has no such field yet. The
 * title is also the accessibilityLabel, so the red asterisk stays out of it.
 */
export function RegistrationField({ name, value = '', onChange, isAtFault, inOrder: { ref, keys } }: Props) {
  const { title } = i18n.mijnVeluno.fields[name];
  const isEmail = name === 'email';
  const requiredTitle = (
    <>
      {title}
      <Text variant="labelBold" color={Colors.warningRed}>
        {' *'}
      </Text>
    </>
  );

  return (
    <FieldEntry label={isEmail ? requiredTitle : title}>
      <TextInput
        ref={ref}
        containerStyle={isAtFault && styles.atFault}
        textInputProps={{
          ...traits[name],
          ...keys,
          value,
          onChangeText: onChange,
          autoCorrect: false,
          accessibilityLabel: title,
          testID: isEmail ? 'InputFieldEmail' : `input_${name}`,
        }}
      />
    </FieldEntry>
  );
}

const styles = StyleSheet.create({
  atFault: { borderColor: Colors.warningRed },
});
