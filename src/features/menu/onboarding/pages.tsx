/*
 * Defines the onboarding pages, which differ in their text, mascot and what the next button does.
 * Each page names its own successor, so the order lives in these onNext handlers and must agree
 * with the step numbers. Two pages ask for a permission before they go on, and the last one ends
 * the onboarding. Going back is left to the navigation stack.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { onboardingLumora } from '@/design-system/pictures/onboarding/onboardingLumora';
import { i18n } from '@/localisation/v2/i18n';
import { OnboardingScreen } from './OnboardingScreen';
import { useOnboarding } from './useOnboarding';

/**
 * The first page gives no onPrevious, so it has no button to go back.
 */
export function WelcomeOnboardingScreen() {
  const { onboarding } = useAppNavigator();
  return (
    <OnboardingScreen
      step={0}
      markdown={i18n.onboarding.welcome.markdown}
      kubbelIcon={{ drawings: onboardingLumora.welcome, anchor: { right: 0 } }}
      onNext={() => onboarding.navigateToPlanJourneyStep()}
    />
  );
}

/**
 * The next button asks for the location and then moves on, whatever the answer is. A failed
 * question is caught in askForLocation, and one without an answer is given up after 5 seconds by
 * goOnAfter.
 */
export function PlanJourneyOnboardingScreen() {
  const { onboarding } = useAppNavigator();
  const { askForLocation, goOnAfter } = useOnboarding();
  const { goBack } = useNavigation();
  return (
    <OnboardingScreen
      step={1}
      markdown={i18n.onboarding.planJourney.markdown}
      kubbelIcon={{ drawings: onboardingLumora.planJourney, anchor: { right: 0 } }}
      onPrevious={goBack}
      onNext={() => goOnAfter(askForLocation({ force: true }), () => onboarding.navigateToDepartureTimesStep())}
    />
  );
}

export function DepartureTimesOnboardingScreen() {
  const { onboarding } = useAppNavigator();
  const { goBack } = useNavigation();
  return (
    <OnboardingScreen
      step={2}
      markdown={i18n.onboarding.departureTimes.markdown}
      kubbelIcon={{ drawings: onboardingLumora.departureTimes, anchor: { left: 0 } }}
      onPrevious={goBack}
      onNext={() => onboarding.navigateToPingelStep()}
    />
  );
}

/**
 * Works like the location page, but asks for notifications. The question starts at the press,
 * since askForNotifications is called inside the handler and not while drawing.
 */
export function PingelOnboardingScreen() {
  const { onboarding } = useAppNavigator();
  const { askForNotifications, goOnAfter } = useOnboarding();
  const { goBack } = useNavigation();
  return (
    <OnboardingScreen
      step={3}
      markdown={i18n.onboarding.pingel.markdown}
      kubbelIcon={{ drawings: onboardingLumora.pingel, anchor: { right: 0 } }}
      onPrevious={goBack}
      onNext={() => goOnAfter(askForNotifications(), () => onboarding.navigateToBuyTicketsStep())}
    />
  );
}

export function BuyTicketsOnboardingScreen() {
  const { onboarding } = useAppNavigator();
  const { goBack } = useNavigation();
  return (
    <OnboardingScreen
      step={4}
      markdown={i18n.onboarding.buyTickets.markdown}
      kubbelIcon={{ drawings: onboardingLumora.buyTickets, anchor: { left: 0 } }}
      onPrevious={goBack}
      onNext={() => onboarding.navigateToOVPayStep()}
    />
  );
}

/**
 * The last step, so next calls finish, which stores that the onboarding is done and opens the
 * planner. The mascot is 80% of the strip wide and starts at -10%, so it runs to 70% and the strip
 * cuts off what sticks out on the left.
 */
export function OVPayOnboardingScreen() {
  const { finish } = useOnboarding();
  const { goBack } = useNavigation();
  return (
    <OnboardingScreen
      step={5}
      markdown={i18n.onboarding.OVPay.markdown}
      kubbelIcon={{ drawings: onboardingLumora.OVPay, anchor: { left: '-10%' } }}
      onPrevious={goBack}
      onNext={finish}
    />
  );
}
