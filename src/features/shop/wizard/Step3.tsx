/*
 * Collects the first name, surname and email address of the visitor, below the venue's privacy
 * statement if there is one. All three fields write into one typed object, from which the checks
 * are derived on each render. The button hands the values on once both names are filled in and the
 * address has the right form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { FormError } from '@/design-system/form/FormError';
import { Markdown } from '@/design-system/markdown/Markdown';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { i18n } from '@/localisation/v2/i18n';
import { FormScrollView } from '@/platform/keyboard/FormScrollView';
import { FlexBottomPanel } from '../FlexBottomPanel';
import { emailInput, FormTextField } from '../FormTextField';
import { pageStyles } from '../pageStyles';
import type { ReservationContactInfo } from '../public/attractions/reservation';

interface Props {
  privacyStatement: string | undefined;
  onComplete: (contactInfo: ReservationContactInfo) => void;
}

/** One "@", and a "." somewhere after it. */
const emailForm = /^[^@]*@[^@]*\.[^@]*$/;

/** Who comes, for a venue that issues its tickets to a person. */
export function Step3({ privacyStatement, onComplete }: Props) {
  // Partial, because a field has no key here until its text first changes. The email error below
  // relies on that.
  const [typed, setTyped] = useState<Partial<ReservationContactInfo>>({});
  const { firstName = '', surName = '', emailAddress = '' } = typed;
  const isEmailValid = emailForm.test(emailAddress);
  // An untouched field shows no error, although the button is disabled. Once something was typed
  // the key remains, so clearing the field again does show it.
  const showsEmailError = 'emailAddress' in typed && !isEmailValid;
  const { extraFields, continue: buttonText } = i18n.shop.multiTicketing.modal.step3;

  // The one name serves as the key in typed and as the testID, so renaming a field changes both.
  const bound = (name: keyof ReservationContactInfo) =>
    ({
      value: typed[name],
      // Builds on the latest state and not on that of the render, so that two fields changed in
      // quick succession, as by autofill, both keep their text.
      onChangeText: (text: string) => setTyped((others) => ({ ...others, [name]: text })),
      maxLength: 100,
      returnKeyType: 'done',
      testID: name,
    }) as const;

  return (
    <>
      <FormScrollView contentContainerStyle={pageStyles.content}>
        {privacyStatement ? (
          <View testID="privacyStatement">
            <Markdown markdownStyle={markdownStyles.bodyLabel}>{privacyStatement}</Markdown>
          </View>
        ) : null}
        <FormTextField {...bound('firstName')} label={extraFields.firstName} autoComplete="given-name" />
        <FormTextField {...bound('surName')} label={extraFields.surName} autoComplete="family-name" />
        <FormTextField
          {...bound('emailAddress')}
          {...emailInput}
          label={extraFields.email.title}
          isInvalid={showsEmailError}
        />
        {showsEmailError && <FormError>{extraFields.email.error}</FormError>}
      </FormScrollView>
      <FlexBottomPanel>
        <TextButton
          variant="primary"
          text={buttonText}
          disabled={!firstName || !surName || !isEmailValid}
          onPress={() => onComplete({ firstName, surName, emailAddress })}
          testID="continueStep3"
        />
      </FlexBottomPanel>
    </>
  );
}
