/*
 * Warns of two obstacles, the more basic one first: a device without push messaging gets a plain
 * warning, and permission is asked for only where messages could arrive at all. A refused
 * permission also gets a button to the app settings.
 */
import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { i18n } from '@/localisation/v2/i18n';
import { openAppSettings } from '@/platform/app-settings/openAppSettings';
import { getPushMessaging } from '@/platform/push/getPushMessaging';
import { obtainNotificationPermission } from '../public/notifications/notificationPermission';

/** Says so when alerts are switched on and still can't reach the traveller. */
export function DeliveryWarning() {
  const hasPushMessages = useService(getPushMessaging) !== undefined;
  return hasPushMessages ? <PermissionWarning /> : <WarningCard text={i18n.notifications.withoutPushMessages} />;
}

function PermissionWarning() {
  // Starts as permitted, so that no warning flashes up before the answer is there. If asking
  // fails, the last known answer stays.
  const [isPermitted, setIsPermitted] = useState(true);
  // Asked again when the view becomes active, so a permission granted in the settings can clear
  // the warning.
  useEffectOnViewActive(() =>
    obtainNotificationPermission().then(setIsPermitted, (error) => Log.error(error, 'Could not request permission')),
  );

  if (isPermitted) return null;
  return (
    <>
      <WarningCard text={i18n.notifications.withoutPermission} />
      <TextButton variant="secondary" size="small" text={i18n.notifications.openSettings} onPress={openAppSettings} />
    </>
  );
}
