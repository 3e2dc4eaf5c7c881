import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Icons } from '@/design-system/icons/Icons';
import { pingelStore } from '@/features/disruptions/public/route-alerts/pingelStore';
import { showAlert } from '@/platform/alert/showAlert';
import { DeveloperPage } from '../DeveloperPage';
import { ActionRow } from './ActionRow';
import {
  checkPermission,
  scheduleDisruption,
  scheduleEmvReminder,
  scheduleTicketWarning,
  triggerRouteAlert,
} from './testNotifications';

export function DeveloperMenuNotificationsScreen() {
  const dispatch = useAppDispatch();
  const { setTestTopic } = useService(pingelStore).actions;

  function subscribe() {
    dispatch(setTestTopic(true));
    showAlert('Done', 'Subscribed to test_notifications.');
  }

  function unsubscribe() {
    dispatch(setTestTopic(false));
    showAlert('Done', 'Unsubscribed from test_notifications');
  }

  return (
    <DeveloperPage heading="Test notifications">
      <ActionRow label="Check push notification permission" iconLeft={Icons.bell} onPress={checkPermission} />
      <ActionRow label="Subscribe to test_notifications" iconLeft={Icons.bell} onPress={subscribe} />
      <ActionRow label="Unsubscribe from test_notifications" iconLeft={Icons.bell} onPress={unsubscribe} />
      <ActionRow label="Trigger local notification" iconLeft={Icons.bell} onPress={triggerRouteAlert} />
      <ActionRow
        label="Schedule disruption (english) in 10 seconds"
        iconLeft={Icons.delay}
        onPress={scheduleDisruption}
      />
      <ActionRow
        label="Schedule ticket warning in 10 seconds"
        iconLeft={Icons.barcodeTicket}
        onPress={scheduleTicketWarning}
      />
      <ActionRow
        label="Schedule link EMV reminder in 10 seconds"
        iconLeft={Icons.ovpayCard}
        onPress={scheduleEmvReminder}
      />
    </DeveloperPage>
  );
}
