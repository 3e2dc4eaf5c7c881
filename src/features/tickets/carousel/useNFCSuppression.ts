import { useEffect } from 'react';
import { Log } from '@/app/log/Log';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { activateNFCSuppression, deactivateNFCSuppression } from '@/platform/nfc/nfcSuppression';

/** Keeps the phone's wallet away from card readers for as long as the calling view is shown. */
export function useNFCSuppression(): void {
  useEffect(() => {
    activateNFCSuppression().then(
      (result) => Log.debug(`NFC suppression activated: ${result}`),
      (failure) => {
        Log.debug(String(failure));
        notifyCrashReporter(new Error(`NFC suppression failed: ${failure}`));
      },
    );
    return () => {
      deactivateNFCSuppression().catch(() => {});
      Log.debug('NFC suppression deactivated');
    };
  }, []);
}
