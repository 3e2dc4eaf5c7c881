/*
 * Asks for an email address and a password and logs the customer in. The button and the submit key
 * of the password field share submitLogin, which checks the input before it starts the session
 * change. Missing input and a failed login both end up in errorText, so one message shows at a
 * time.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { TextInput, type TextInputHandle } from '@/design-system/form/TextInput';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { useSessionChange } from '../loginState';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { accountStyles } from '../views/accountStyles';
import { ErrorText } from '../views/ErrorText';
import { FieldEntry } from '../views/FieldEntry';
import { TextAction } from '../views/TextAction';
import { describeLoginFailure } from './describeLoginFailure';

export function LoginCard({ onForgotPassword }: { onForgotPassword: () => void }) {
  const service = useService(MijnVelunoService);
  // Used to move focus here from the email field and to empty the field after a failure.
  const passwordField = useRef<TextInputHandle>(null);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState<string>();
  // Spaces around the email are dropped, but the password is sent as typed, since spaces may be
  // part of it.
  const login = useSessionChange('login', () => service.login(email.trim(), password), showErrorMessage);
  const texts = i18n.mijnVeluno.login;

  // Names the first thing that is missing: with both fields empty, just the email message appears.
  // An email of nothing but spaces counts as missing, a password of spaces doesn't.
  function submitLogin() {
    // Comes before the checks, so that a former message doesn't stay up during a new attempt.
    setErrorText(undefined);
    if (!email.trim()) setErrorText(texts.loginFailedAlert.noEmailAddressMessage);
    else if (!password) setErrorText(texts.loginFailedAlert.noPasswordMessage);
    else login.start();
  }

  // Handed to useSessionChange above its own place in the code, which works because function
  // declarations are hoisted.
  function showErrorMessage(error: Error) {
    console.debug('Login failed:', error.message);
    setErrorText(describeLoginFailure(error));
    // The email is kept, so that the next attempt needs just the password.
    passwordField.current?.clear();
  }

  return (
    <Card style={accountStyles.card}>
      <Text variant="heading4" accessibilityRole="header">
        {texts.login.text}
      </Text>
      <FieldEntry label={texts.email.text}>
        <TextInput
          textInputProps={{
            value: email,
            onChangeText: setEmail,
            placeholder: texts.emailPlaceholder.text,
            accessibilityLabel: texts.email.text,
            autoComplete: 'email',
            textContentType: 'emailAddress',
            autoCorrect: false,
            returnKeyType: 'next',
            submitBehavior: 'submit',
            // The submit behaviour above leaves the focus alone, so the keyboard stays up until
            // the password field takes over.
            onSubmitEditing: () => passwordField.current?.focus(),
            testID: 'email-input',
          }}
        />
      </FieldEntry>
      <FieldEntry label={texts.password.text}>
        <TextInput
          ref={passwordField}
          textInputProps={{
            value: password,
            onChangeText: setPassword,
            placeholder: texts.passwordPlaceholder.text,
            accessibilityLabel: texts.password.text,
            secureTextEntry: true,
            autoComplete: 'current-password',
            textContentType: 'password',
            autoCapitalize: 'none',
            returnKeyType: 'go',
            onSubmitEditing: submitLogin,
            testID: 'password-input',
          }}
        />
      </FieldEntry>
      {errorText !== undefined && <ErrorText>{errorText}</ErrorText>}
      <View style={[accountStyles.row, flexStyles.wrap]}>
        <TextButton
          variant="primary"
          text={texts.login.text}
          isLoading={login.isPending}
          onPress={submitLogin}
          style={flexStyles.grow1}
          testID="login-button"
        />
        <TextAction text={texts.forgotPassword.text} hitSlop={{ top: 10, bottom: 10 }} onPress={onForgotPassword} />
      </View>
    </Card>
  );
}
