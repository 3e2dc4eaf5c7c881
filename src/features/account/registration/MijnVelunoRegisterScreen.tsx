import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { CheckBox } from '@/design-system/form/CheckBox';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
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
  const form = useRegistration(() => scrollView.current?.scrollTo({ y: 0 }));
  const inOrder = useFieldOrder<PersonField | 'email'>(['email', ...personFields]);
  const { fields, login, register } = i18n.mijnVeluno;

  if (form.step === 'registered') return <RegistrationComplete email={form.user.email} />;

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

  return (
    <ScrollViewScreen ref={scrollView} contentContainerStyle={accountStyles.page} testID="MijnVelunoRegisterScreen">
      <Text variant="heading3" accessibilityRole="header">
        {login.register.text}
      </Text>
      <Section heading={fields.credentials}>
        {field('email')}
        <EmailCheck isChecked={form.isEmailChecked} onChange={form.setIsEmailChecked} />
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

function EmailCheck({ isChecked, onChange }: { isChecked: boolean; onChange: (isChecked: boolean) => void }) {
  const { checkboxText } = i18n.mijnVeluno.fields.email;
  return (
    <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap8]}>
      <CheckBox value={isChecked} onValueChange={onChange} accessibilityLabel={checkboxText} testID="CheckEmailBox" />
      <Text
        variant="label"
        onPress={() => onChange(!isChecked)}
        suppressHighlighting
        aria-hidden
        style={flexStyles.shrink1}
      >
        {checkboxText}
      </Text>
    </View>
  );
}

function Failure({ error }: { error: unknown }) {
  const { invalid, alreadyExists } = i18n.mijnVeluno.fields.email.error;
  if (error === MijnVelunoError.inputNotValid) return <ErrorText testID="InvalidEmailText">{invalid}</ErrorText>;
  if (error === MijnVelunoError.accountAlreadyExists) return <ErrorText>{alreadyExists}</ErrorText>;
  return <ErrorText>{i18n.mijnVeluno.login.loginFailedAlert.defaultMessage}</ErrorText>;
}
