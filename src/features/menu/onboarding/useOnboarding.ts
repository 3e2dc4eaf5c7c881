import { useLocation } from '@/app/location/LocationProvider';
import { hasLocationPermission } from '@/app/location/locationPermission';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { onboardingStore } from '@/app/onboarding/onboardingStore';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { delay } from '@/app/time/waiting';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { widgetsStore } from '@/features/dashboard/public/widgetsStore';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { askNotificationPermission } from '@/platform/notifications/permission';

const patienceMillis = 5000;

/** The questions that the onboarding asks, and its two ways out. */
export function useOnboarding() {
  const dispatch = useAppDispatch();
  const { setHasOnboarded } = useService(onboardingStore).actions;
  const { addWidget } = useService(widgetsStore).actions;
  const { planner } = useAppNavigator();
  const { requestPermission } = useLocation();
  const isMounted = useIsMountedRef();

  const askForLocation = ({ force }: { force: boolean }) =>
    askAndGoOn(async () => {
      await requestPermission(force);
      if (await hasLocationPermission()) dispatch(addWidget('nearbyStops'));
    });

  const askForNotifications = () => askAndGoOn(askNotificationPermission);

  const finish = () => {
    dispatch(setHasOnboarded());
    planner.navigateTo();
  };

  /**
   * A browser leaves the page usable while it asks, and may never get an answer. One that comes when the page has gone
   * leads nowhere.
   */
  const goOnAfter = async (questions: Promise<void>, goOn: () => void) => {
    await Promise.race([questions, delay(patienceMillis)]);
    if (isMounted.current) goOn();
  };

  const skip = () => goOnAfter(askForLocation({ force: false }).then(askForNotifications), finish);

  return { askForLocation, askForNotifications, goOnAfter, finish, skip };
}

/** A question that fails must not keep anyone in the onboarding. */
async function askAndGoOn(ask: () => Promise<unknown>): Promise<void> {
  try {
    await ask();
  } catch (error) {
    notifyCrashReporter(new Error(`Could not request permission: ${error}`));
  }
}
