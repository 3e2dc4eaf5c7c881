/*
 * Draws the form with which a customer creates an account, and the confirmation that replaces it
 * afterwards. All values, checks and the request itself live in useRegistration; this screen
 * passes input to it and shows its step and error. The fields come from the shared lists of person
 * fields, with the e-mail address added in front.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { CheckBoxRow } from '@/design-system/form/CheckBoxRow';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { accountStyles } from '../views/accountStyles';
import { ErrorText } from '../views/ErrorText';
import { addressFields, nameFields, type PersonField, personFields } from '../views/personFields';
import { Section } from '../views/Section';
import { useFieldOrder } from '../views/useFieldOrder';
import { RegistrationComplete } from './RegistrationComplete';
import { RegistrationField } from './RegistrationField';
import { useRegistration } from './useRegistration';

export function MijnVelunoRegisterScreen() {
  const scrollView = useRef<ScrollView>(null);
  // The hook knows nothing of the view, so it gets a function that scrolls to the top, where the
  // e-mail field and the error text stand.
  const form = useRegistration(() => scrollView.current?.scrollTo({ y: 0 }));
  // E-mail comes first here because it is drawn first; keep this order in step with the sections
  // below.
  const inOrder = useFieldOrder<PersonField | 'email'>(['email', ...personFields]);
  const { fields, login, register } = i18n.mijnVeluno;

  // Stands after the hooks, since React needs the same hooks to run at every render.
  if (form.step === 'registered') return <RegistrationComplete email={form.user.email} />;

  // A plain function that returns an element, not a component: a component defined in here would
  // be a new type at each render, and its input would be mounted again and lose focus while
  // typing. Only the e-mail field can be marked as at fault.
  const field = (name: PersonField | 'email') => (
    <RegistrationField
      key={name}
      name={name}
      value={form.user[name]}
      onChange={(text) => form.setField(name, text)}
      isAtFault={name === 'email' && form.isEmailAtFault}
      inOrder={inOrder(name)}
    />
  );

  // An error appears under the e-mail address whatever its cause. The button depends on
  // canRegister, and shows that it is loading while the request runs.
  return (
    <ScrollViewScreen ref={scrollView} contentContainerStyle={accountStyles.page} testID="MijnVelunoRegisterScreen">
      <Text variant="heading3" accessibilityRole="header">
        {login.register.text}
      </Text>
      <Section heading={fields.credentials}>
        {field('email')}
        <CheckBoxRow
          text={fields.email.checkboxText}
          value={form.isEmailChecked}
          onValueChange={form.setIsEmailChecked}
          testID="CheckEmailBox"
        />
        {form.error !== undefined && <Failure error={form.error} />}
      </Section>
      <Section heading={fields.personalData}>{nameFields.map(field)}</Section>
      <Section heading={fields.addressDetails}>{addressFields.map(field)}</Section>
      <TextButton
        variant="primary"
        text={register.registerButtonText}
        disabled={!form.canRegister}
        isLoading={form.step === 'requesting'}
        onPress={form.createAccount}
        testID="RegisterButton"
      />
    </ScrollViewScreen>
  );
}

/**
 * Errors are recognised by identity, as the known ones are fixed values on MijnVelunoError.
 * Anything else, such as a lost connection, gets the general message that the login also uses.
 */
function Failure({ error }: { error: unknown }) {
  const { invalid, alreadyExists } = i18n.mijnVeluno.fields.email.error;
  if (error === MijnVelunoError.inputNotValid) return <ErrorText testID="InvalidEmailText">{invalid}</ErrorText>;
  if (error === MijnVelunoError.accountAlreadyExists) return <ErrorText>{alreadyExists}</ErrorText>;
  return <ErrorText>{i18n.mijnVeluno.login.loginFailedAlert.defaultMessage}</ErrorText>;
}
