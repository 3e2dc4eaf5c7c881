/*
 * Holds the steps that only explain something. Each puts a markdown text and its buttons on a
 * `ContentPage`; the wizard's modal decides what closing or going back means. Three of them end
 * the linking for now, and the one about finding the code returns to the form.
 */
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { i18n } from '@/localisation/v1/i18n';
import { ContentPage } from './ContentPage';
import { remindTomorrow } from './remindTomorrow';

export function EMVOnboardingStep02NotTraveled({ close }: { close(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <ContentPage markdown={markdown.notTraveled}>
      <TextButton variant="secondary" text={button.comeBackLater} onPress={close} />
    </ContentPage>
  );
}

/**
 * Asking for a reminder doesn't call `close`, so the traveller leaves with the other button.
 */
export function EMVOnboardingStep03TraveledToday({ close }: { close(): void }) {
  const reminders = useService(LocalNotificationsService);
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <ContentPage markdown={markdown.traveledToday}>
      <TextButton variant="secondary" text={button.remindMe} onPress={() => remindTomorrow(reminders)} />
      <TextButton variant="outline" text={button.understood} onPress={close} />
    </ContentPage>
  );
}

/**
 * Closes the sheet, since the payment has to be looked up elsewhere before the linking can go on.
 */
export function EMVOnboardingStep04FindPayment({ close }: { close(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <ContentPage markdown={markdown.findPayment}>
      <TextButton variant="secondary" text={button.understood} onPress={close} />
    </ContentPage>
  );
}

/**
 * Gets `back` and not `close`: the traveller came from the form and returns to it, though it is
 * empty then.
 */
export function EMVOnboardingStep04FindCode({ back }: { back(): void }) {
  const { markdown, button } = i18n.components.emvOnboarding;
  return (
    <ContentPage markdown={markdown.findCode}>
      <TextButton variant="secondary" text={button.understood} onPress={back} />
    </ContentPage>
  );
}
