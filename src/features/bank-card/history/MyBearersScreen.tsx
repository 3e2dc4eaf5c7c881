import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Log } from '@/app/log/Log';
import type { MenuRoutes } from '@/app/navigation/routes';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { EMVOnboardingModal } from '../linking/EMVOnboardingModal';
import type { Bearer } from '../public/bearers/Bearer';
import { EmvStoreWrapper } from '../public/bearers/EmvStoreWrapper';
import { emvStore } from '../public/bearers/emvStore';
import type { EMVOnboardingStep } from '../public/EMVOnboardingStep';
import { MyBearersView } from './MyBearersView';
import { NoBearersLinkedView } from './NoBearersLinkedView';

export function MyBearersScreen({ route }: { route: RouteProp<MenuRoutes, 'myBearers'> }) {
  const { bearer, remove } = useFirstBearer();
  const [firstStep, setFirstStep] = useState<EMVOnboardingStep>();

  // A reminder asks anew, also where it finds this screen open; there is nothing to link while there is a card.
  const request = route.params?.options;
  const [lastRequest, setLastRequest] = useState<typeof request>();
  if (request !== lastRequest) {
    setLastRequest(request);
    if (!bearer) setFirstStep(request?.onboardingStep);
  }

  return (
    <Screen>
      {bearer ? (
        // The key leaves nothing of a removed card, such as its open form, to the next one.
        <MyBearersView key={bearer.xBot} bearer={bearer} onRemove={() => remove(bearer)} />
      ) : (
        <NoBearersLinkedView showWizard={() => setFirstStep('start')} />
      )}
      {firstStep && <EMVOnboardingModal initialStep={firstStep} cancel={() => setFirstStep(undefined)} />}
    </Screen>
  );
}

/** A card that is being removed stays in view until it has left storage too. */
function useFirstBearer() {
  const cards = useService(EmvStoreWrapper);
  const [first] = useAppSelector(useService(emvStore).selectors.getAllBearers);
  const [leaving, setLeaving] = useState<Bearer>();

  async function remove(bearer: Bearer) {
    setLeaving(bearer);
    try {
      await cards.removeBearer(bearer.xBot);
    } catch (error) {
      Log.error(error, 'Could not store the removal of a bearer');
      showAlert(i18n.components.emvOnboarding.saveBearer.form.warning.save.unkown);
    }
    setLeaving(undefined);
  }

  return { bearer: leaving ?? first, remove };
}
