/*
 * Asks for the name and looks of the card that was found, and saves it as a `Bearer` through the
 * callback of the wizard.
 */
import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { i18n } from '@/localisation/v1/i18n';
import { type BearerInput, BearerSettingsForm, isComplete } from '../bearer/BearerSettingsForm';
import { Bearer } from '../public/bearers/Bearer';
import { FormHeader, FormPage } from '../sheet/form';

interface Props {
  xBot: string;
  saveBearer(bearer: Bearer): Promise<void>;
}

export function EMVOnboardingStep06SaveBearer({ xBot, saveBearer }: Props) {
  const [input, setInput] = useState<BearerInput>({ name: '' });
  // Success has no value of its own: the button keeps loading until the wizard replaces this step.
  const [status, setStatus] = useState<'saving' | 'failed'>();
  const { title, explanation } = i18n.components.emvOnboarding.saveBearer;

  async function save() {
    // Also narrows the type, so that `input` surely has the type and colour that `Bearer` needs.
    if (!isComplete(input)) return;
    setStatus('saving');
    try {
      await saveBearer(new Bearer(xBot, input.name, input.type, input.color));
    } catch (error) {
      // The input stays as it was, so pressing the button again tries the same values.
      Log.warn('Could not save the bearer: {Error}', error);
      setStatus('failed');
    }
  }

  return (
    <FormPage
      button={{
        text: i18n.generic.saveBtn,
        onPress: save,
        disabled: !isComplete(input),
        isLoading: status === 'saving',
      }}
    >
      <FormHeader title={title}>{explanation}</FormHeader>
      <BearerSettingsForm formInput={input} updateFormInput={setInput} isSaveError={status === 'failed'} />
    </FormPage>
  );
}
