/*
 * Leads through a booking at one venue: the day, the ticket counts and, where the venue asks for
 * them, the visitor's details. Each step hands its result up through onComplete, and the progress
 * state holds it for the steps that follow. The last step passes all of it to finish, and as long
 * as isBusy holds, a spinner takes the place of the steps.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { useIsKeyboardShown } from '@/design-system/hooks/useIsKeyboardShown';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { Screen } from '@/design-system/screens/Screen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { StepFocus } from '@/platform/keyboard-focus/StepFocus';
import { CartWarning } from '../cart/CartWarning';
import type { Availability } from '../public/attractions/availability';
import { multiTicketingSelectors } from '../public/attractions/multiTicketingSelectors';
import type { ReservationTicketLine } from '../public/attractions/reservation';
import { shoppingCartSelectors } from '../public/cart/shoppingCartStore';
import { SpinnerScreen } from '../SpinnerScreen';
import { Step1 } from './Step1';
import { Step2 } from './Step2';
import { Step3 } from './Step3';
import { StepBar } from './StepBar';
import { useReserving } from './useReserving';

/** Each step with what the steps before it have settled. */
type Progress =
  | { step: 1 }
  | { step: 2; availability: Availability }
  | { step: 3; availability: Availability; tickets: ReservationTicketLine[] };

/** The wizard that books tickets at one venue. A step that is left forgets what was entered in it. */
export function MultiTicketingModal({ route }: NativeStackScreenProps<RootRoutes, 'multiTicketingModal'>) {
  // The product from the route supplies the id for the lookup in the store, and stands in for the
  // store's record while there is none.
  const { product: chosen } = route.params.options;
  // What the venue asks of a visitor may come in meanwhile.
  const product = useAppSelector(multiTicketingSelectors.getProductByVenueId(chosen.id)) ?? chosen;
  // The step and its results change in one update, so no render can see step 3 without the
  // availability and the tickets that it hands to finish.
  const [progress, setProgress] = useState<Progress>({ step: 1 });
  const { isBusy, finish } = useReserving();
  const cartIsFull = useTimedSelector(shoppingCartSelectors.cartIsFull);
  const isTyping = useIsKeyboardShown();

  useHeaderTitle(product.name);

  // Going from step 3 to 2 keeps the availability and drops the tickets. Any other way back ends
  // at step 1 with nothing kept, so a press on 1 during step 3 drops the day as well as the
  // counts.
  function backTo(step: number) {
    setProgress(step === 2 && progress.step === 3 ? { step, availability: progress.availability } : { step: 1 });
  }

  // The venue decides which step is the last. With extra fields the tickets wait in progress until
  // Step3 adds the contact info; without them the reservation starts here, and finish gets no
  // contactInfo.
  function completeTickets(availability: Availability, tickets: ReservationTicketLine[]) {
    if (product.hasExtraFields) setProgress({ step: 3, availability, tickets });
    else finish({ product, availability, tickets });
  }

  // While busy, the screen is hidden by its style and stays mounted, because unmounting would
  // throw away the state inside the steps, such as counts and typed names. The step bar and the
  // privacy statement make way while the keyboard is up, which leaves the fields more room.
  return (
    <>
      {isBusy && <SpinnerScreen />}
      {/* What was entered is still there when the reservation fails. */}
      <Screen style={isBusy && styles.hidden}>
        {!isTyping && <StepBar step={progress.step} isStep3Enabled={product.hasExtraFields} onBackTo={backTo} />}
        {cartIsFull && (
          <View style={lumoraStyles.cardWithMargin}>
            <CartWarning text={i18n.shop.shoppingCart.ticketLimitReached} />
          </View>
        )}
        <StepFocus step={progress.step}>
          {progress.step === 1 && (
            <Step1 product={product} onComplete={(availability) => setProgress({ step: 2, availability })} />
          )}
          {progress.step === 2 && (
            <Step2
              product={product}
              availability={progress.availability}
              onComplete={(lines) => completeTickets(progress.availability, lines)}
            />
          )}
          {progress.step === 3 && (
            <Step3
              privacyStatement={isTyping ? undefined : product.privacyStatement}
              onComplete={(contactInfo) =>
                finish({ product, availability: progress.availability, tickets: progress.tickets, contactInfo })
              }
            />
          )}
        </StepFocus>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
});
