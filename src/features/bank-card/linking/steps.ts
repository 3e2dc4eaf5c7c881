/*
 * Gives each step of the wizard its header and the step that its back arrow leads to. The links
 * run backwards only: from `saveBearer` they pass `confirmTransactionDetails`, `enterCode`,
 * `traveledPreviously` and `traveled` to `start`.
 */
import type { i18n } from '@/localisation/v1/i18n';
import type { EMVOnboardingStep } from '../public/EMVOnboardingStep';

interface Step {
  title: keyof typeof i18n.components.emvOnboarding.header;
  /** Where the back arrow leads. */
  previous?: EMVOnboardingStep;
}

/**
 * The `Record` type makes a new step fail to compile until it has an entry here. `start` and
 * `success` have no `previous`.
 */
export const steps: Record<EMVOnboardingStep, Step> = {
  start: { title: 'gettingStarted' },
  notTraveled: { title: 'notTraveled', previous: 'start' },
  traveled: { title: 'gettingStarted', previous: 'start' },
  traveledToday: { title: 'traveledToday', previous: 'traveled' },
  traveledPreviously: { title: 'gettingStarted', previous: 'traveled' },
  findPayment: { title: 'findPayment', previous: 'traveledPreviously' },
  enterCode: { title: 'enterCode', previous: 'traveledPreviously' },
  findCode: { title: 'findCode', previous: 'enterCode' },
  confirmTransactionDetails: { title: 'confirmTransaction', previous: 'enterCode' },
  saveBearer: { title: 'saveBearer', previous: 'confirmTransactionDetails' },
  success: { title: 'success' },
};
