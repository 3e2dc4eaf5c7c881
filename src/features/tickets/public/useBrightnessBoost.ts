import { useEffect } from 'react';
import { Log } from '@/app/log/Log';
import { useIsAppActive } from '@/design-system/hooks/useIsAppActive';
import { restoreBrightness, setBrightness } from '@/platform/brightness/brightness';

/** One change at a time: a boost that overtook a restore would take full brightness for the traveller's own. */
let changes: Promise<unknown> = Promise.resolve();

function inTurn(change: () => Promise<void>): void {
  changes = changes.then(change).catch(() => {});
}

/** Full brightness while `active` holds and the app is in front; the earlier level afterwards. */
export function useBrightnessBoost(active: boolean): void {
  const isBoosted = useIsAppActive() && active;

  useEffect(() => {
    if (!isBoosted) return;
    let earlier: number | undefined;
    inTurn(async () => {
      Log.debug('setting app brightness to 100%');
      earlier = await setBrightness(1);
    });
    return () =>
      inTurn(async () => {
        if (earlier === undefined) return;
        Log.debug('restoring brightness to value {Level}', earlier);
        await restoreBrightness(earlier);
      });
  }, [isBoosted]);
}
