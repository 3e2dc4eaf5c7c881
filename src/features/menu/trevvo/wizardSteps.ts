/*
 * Defines the steps of the onboarding wizard as a table of texts and buttons. Each button names
 * the status it leads to, so the order of the wizard lies entirely in these next values.
 */
import { i18n } from '@/localisation/v2/i18n';

export type WizardStepName =
  'welcome' | 'signin.start' | 'signin.fail' | 'permission.start' | 'permission.fail' | 'finished';

/**
 * 'sleeping' is a status but not a step, which is why the table below needs no entry for it.
 */
export type OnboardingWizardStatus = WizardStepName | 'sleeping';

interface WizardButton {
  label: string;
  next: OnboardingWizardStatus;
}

// While no SDK is connected, the traveller chooses how the sign-in and the permissions turn out.
const signInButtons: WizardButton[] = [
  { label: 'Mock signin success', next: 'permission.start' },
  { label: 'Mock signin fail', next: 'signin.fail' },
];
/**
 * Shared by the start and the fail step, so a traveller can fail repeatedly on 'permission.fail'
 * and still reach 'finished'.
 */
const permissionButtons: WizardButton[] = [
  { label: 'Mock permission granted', next: 'finished' },
  { label: 'Mock permission fail', next: 'permission.fail' },
];

export function wizardSteps(): Record<WizardStepName, { text: string; buttons: WizardButton[] }> {
  const texts = i18n.voveVuda.onboarding;
  return {
    welcome: { text: texts.welcome, buttons: [{ label: 'Volgende', next: 'signin.start' }] },
    'signin.start': { text: texts.signinStart, buttons: signInButtons },
    'signin.fail': { text: texts.signinFail, buttons: signInButtons },
    'permission.start': { text: texts.permissionStart, buttons: permissionButtons },
    'permission.fail': { text: texts.permissionFail, buttons: permissionButtons },
    finished: { text: texts.finished, buttons: [{ label: i18n.general.done, next: 'sleeping' }] },
  };
}
