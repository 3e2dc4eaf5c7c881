/*
 * Holds the three questions that find out whether the traveller can enter a reference code
 * already. Each fills a `QuestionPage` with its number, animation and texts, and passes the two
 * ways on as answers. The usual answers lead from one question to the next and then to the form.
 */
import { ADayGoesBy, CheckingIn, FindingThePayment } from '@/design-system/pictures/moving/ovpaySteps';
import { i18n } from '@/localisation/v1/i18n';
import { QuestionPage } from './QuestionPage';

/**
 * The other answer leads to a page that ends the linking for now.
 */
export function EMVOnboardingStep01Start(props: { goTraveled(): void; goNoTravel(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <QuestionPage
      number={1}
      animation={CheckingIn}
      markdown={markdown.start}
      usualAnswer={{ text: button.traveled, onPress: props.goTraveled }}
      otherAnswer={{ text: button.notTraveled, onPress: props.goNoTravel }}
    />
  );
}

/**
 * Who travelled only today is led to the offer of a reminder.
 */
export function EMVOnboardingStep02Traveled(props: { goTraveledPreviously(): void; goTraveledToday(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <QuestionPage
      number={2}
      animation={ADayGoesBy}
      markdown={markdown.traveled}
      usualAnswer={{ text: button.traveledPreviously, onPress: props.goTraveledPreviously }}
      otherAnswer={{ text: button.traveledToday, onPress: props.goTraveledToday }}
    />
  );
}

/**
 * The last question: one answer opens the form, the other explains how to find the payment.
 */
export function EMVOnboardingStep03TraveledPreviously(props: { goFillReferenceCode(): void; goFindPayment(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <QuestionPage
      number={3}
      animation={FindingThePayment}
      markdown={markdown.traveledPreviously}
      usualAnswer={{ text: button.enterCode, onPress: props.goFillReferenceCode }}
      otherAnswer={{ text: button.findPayment, onPress: props.goFindPayment }}
    />
  );
}
