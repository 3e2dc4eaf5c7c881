import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { dispatchNavigationWhenAvailable } from '@/app/navigation/navigationRef';
import { DisruptionsTabId } from '@/app/navigation/tabIds';
import { delay } from '@/app/time/waiting';
import { showAlert } from '@/platform/alert/showAlert';
import { NotificationType } from '../public/notifications/NotificationType';
import { PingelNotification } from '../public/notifications/PingelNotification';
import type { VelunoNotification } from '../public/notifications/VelunoNotification';

/** What a press on a notification does. */
interface NotificationHandler {
  Handle(): Promise<void>;
}

class NavigationNotificationHandler implements NotificationHandler {
  constructor(private readonly action: NavigationAction) {}

  async Handle(): Promise<void> {
    dispatchNavigationWhenAvailable(this.action);
  }
}

class AlertNotificationHandler implements NotificationHandler {
  constructor(private readonly notification: VelunoNotification) {}

  async Handle(): Promise<void> {
    // A phone drops an alert that comes while the app is still coming to the front.
    await delay(300);
    const { title = '', body } = this.notification;
    showAlert(title, body, [{ text: 'Ok', style: 'default' }], { cancelable: true });
  }
}

/** The type alone decides which screen opens: nothing else of a message gets into a route. */
export function CreateNotificationHandler(notification: VelunoNotification): NotificationHandler {
  switch (notification.type) {
    case NotificationType.USE_TICKET_BEFORE:
      return openMyTickets({ isOpenActivatedTicket: true });
    case NotificationType.ACTIVATE_TICKET_BEFORE:
      return openMyTickets({ isOpenActivatedTicket: false });
    case NotificationType.EMV_LINK_SFRID_REMINDER:
      return openInTab('menu', 'myBearers', { onboardingStep: 'traveledPreviously' });
    case NotificationType.FLEX_NOTIFICATION:
      return new AlertNotificationHandler(notification);
    case NotificationType.PINGEL: {
      const isPlanned = notification instanceof PingelNotification && notification.plannedType === 'gepland';
      return openInTab('planner', 'disruptionsScreen', {
        tab: isPlanned ? DisruptionsTabId.Future : DisruptionsTabId.Now,
      });
    }
    default:
      throw new Error(`No suitable notification handler for type ${notification.type}`);
  }
}

function openMyTickets(options: { isOpenActivatedTicket: boolean }): NotificationHandler {
  return new NavigationNotificationHandler(CommonActions.navigate('myTicketsModal', { options }, { pop: true }));
}

function openInTab(tab: 'menu' | 'planner', screen: string, options: object): NotificationHandler {
  // A tab that isn't built yet gets its first screen beneath the one that is opened.
  const target = { screen: tab, params: { screen, params: { options }, pop: true, initial: false } };
  return new NavigationNotificationHandler(CommonActions.navigate('appNavigator', target, { pop: true }));
}
