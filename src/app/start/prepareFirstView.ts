import { hasLocationPermission } from '@/app/location/locationPermission';
import { whenLifted } from '@/app/store/persistence/whenLifted';
import { loadFonts } from '@/design-system/typography/loadFonts';
import { beforeLift } from './beforeLift';
import { configureTravelInformation } from './configureTravelInformation';
import { persistor } from './singletons';

/** All that the first view waits for; never fails. */
export async function prepareFirstView(): Promise<void> {
  configureTravelInformation();
  // Looked up while the state is restored: asked in its turn, the answer would queue up behind the views' code.
  const locationPermission = hasLocationPermission();
  const lifted = whenLifted(persistor, () => beforeLift(locationPermission));
  await Promise.allSettled([loadFonts(), locationPermission, lifted]);
}
