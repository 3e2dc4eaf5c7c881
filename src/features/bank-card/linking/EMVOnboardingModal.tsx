/*
 * Leads the traveller through the linking of a bank card in a sheet, one step at a time.
 * `useWizard` holds the current step and what the lookup found; the table `steps` gives each step
 * its title and the step before it. `CurrentStep` draws the step and hands it callbacks that move
 * the wizard on or close the sheet. Steps know nothing of each other, so the order of the
 * questions can be read here.
 */
import { i18n } from '@/localisation/v1/i18n';
import { StepFocus } from '@/platform/keyboard-focus/StepFocus';
import type { EMVOnboardingStep } from '../public/EMVOnboardingStep';
import { PageSheet } from '../sheet/PageSheet';
import { EMVOnboardingStep04EnterCode } from './EMVOnboardingStep04EnterCode';
import { EMVOnboardingStep05ConfirmTransaction } from './EMVOnboardingStep05ConfirmTransaction';
import { EMVOnboardingStep06SaveBearer } from './EMVOnboardingStep06SaveBearer';
import { EMVOnboardingStep07Success } from './EMVOnboardingStep07Success';
import {
  EMVOnboardingStep02NotTraveled,
  EMVOnboardingStep03TraveledToday,
  EMVOnboardingStep04FindCode,
  EMVOnboardingStep04FindPayment,
} from './informationSteps';
import {
  EMVOnboardingStep01Start,
  EMVOnboardingStep02Traveled,
  EMVOnboardingStep03TraveledPreviously,
} from './questionSteps';
import { steps } from './steps';
import { useWizard, type Wizard } from './useWizard';

interface Props {
  /**
   * A step that needs the result of the lookup draws nothing until there is one, so it is no use
   * as a first step.
   */
  initialStep: EMVOnboardingStep;
  cancel(): void;
}

/** Links a bank card, by the reference code and the amount of one of its payments. */
export function EMVOnboardingModal({ initialStep, cancel }: Props) {
  const wizard = useWizard(initialStep);
  const { title, previous } = steps[wizard.step];
  // A step without a previous one has nowhere to go back to, so there the way back closes the
  // sheet. After success no way back is given at all.
  const goBack = previous ? () => wizard.goTo(previous) : cancel;

  return (
    <PageSheet
      title={i18n.components.emvOnboarding.header[title]}
      goBack={wizard.step === 'success' ? undefined : goBack}
      cancel={cancel}
      onClose={cancel}
    >
      <StepFocus step={wizard.step}>
        <CurrentStep wizard={wizard} close={cancel} />
      </StepFocus>
    </PageSheet>
  );
}

/**
 * Only the current step is mounted. What a step keeps in its own state is lost on leaving it, so
 * whatever a later step needs has to be in the wizard.
 */
function CurrentStep({ wizard, close }: { wizard: Wizard; close(): void }) {
  const { step, found } = wizard;
  // Makes a handler and doesn't move yet: `to('traveled')` goes there only when it is called.
  const to = (next: EMVOnboardingStep) => () => wizard.goTo(next);

  switch (step) {
    case 'start':
      return <EMVOnboardingStep01Start goTraveled={to('traveled')} goNoTravel={to('notTraveled')} />;
    case 'notTraveled':
      return <EMVOnboardingStep02NotTraveled close={close} />;
    case 'traveled':
      return (
        <EMVOnboardingStep02Traveled
          goTraveledPreviously={to('traveledPreviously')}
          goTraveledToday={to('traveledToday')}
        />
      );
    case 'traveledToday':
      return <EMVOnboardingStep03TraveledToday close={close} />;
    case 'traveledPreviously':
      return (
        <EMVOnboardingStep03TraveledPreviously
          goFillReferenceCode={to('enterCode')}
          goFindPayment={to('findPayment')}
        />
      );
    case 'findPayment':
      return <EMVOnboardingStep04FindPayment close={close} />;
    case 'enterCode':
      return <EMVOnboardingStep04EnterCode goFindCode={to('findCode')} complete={wizard.completeLookup} />;
    case 'findCode':
      return <EMVOnboardingStep04FindCode back={to('enterCode')} />;
    case 'confirmTransactionDetails':
      // `found` holds the answer of the lookup. This step and the two after it draw nothing
      // without it.
      return found && <EMVOnboardingStep05ConfirmTransaction trips={found.details.trips} confirm={to('saveBearer')} />;
    case 'saveBearer':
      return found && <EMVOnboardingStep06SaveBearer xBot={found.details.xBot} saveBearer={wizard.saveBearer} />;
    case 'success':
      return (
        found && <EMVOnboardingStep07Success xBot={found.details.xBot} isNewBearer={found.isNewBearer} close={close} />
      );
  }
}
