import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { Persistor } from '@/app/store/persistence/Persistor';
import { restartOnceStored } from '@/app/store/persistence/restartOnceStored';
import { timeZone } from '@/platform/time-zone/timeZone';
import { injector, zoneAtStart } from './singletons';

/**
 * The phones' engine, the date formatters and every moment in the state keep the hours of the zone in which the app
 * has started. So on a return to the app in another one it starts anew, as after a change of language.
 */
export function useRestartInOtherTimeZone(): void {
  useEffect(() => {
    const restartIfOther = () => {
      if (offsetIn(timeZone()) !== offsetIn(zoneAtStart)) restartOnceStored(injector.resolve(Persistor));
    };
    // A push message may have started the app long before its first view.
    restartIfOther();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') restartIfOther();
    });
    return () => subscription.remove();
  }, []);
}

/** Brussels and Amsterdam have two names and the same time. */
function offsetIn(zone: string): string {
  return DateTime.now().setZone(zone).toFormat('ZZ');
}
