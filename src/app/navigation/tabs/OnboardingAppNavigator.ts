import { AppNavigatorAbstract } from '../AppNavigatorAbstract';

export class OnboardingAppNavigator extends AppNavigatorAbstract {
  navigateTo(): void {
    this.openTab('onboarding');
  }

  navigateToPlanJourneyStep(): void {
    this.openTab('onboarding', 'plan-journey');
  }

  navigateToDepartureTimesStep(): void {
    this.openTab('onboarding', 'departure-times');
  }

  navigateToPingelStep(): void {
    this.openTab('onboarding', 'pingel');
  }

  navigateToBuyTicketsStep(): void {
    this.openTab('onboarding', 'buy-tickets');
  }

  navigateToOVPayStep(): void {
    this.openTab('onboarding', 'OVPay');
  }
}
