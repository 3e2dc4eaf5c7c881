import { migrateCombineExistingFavorites } from '@/features/departures/public/favorites/migrateCombineExistingFavorites';
import { runTrevvoPrerequisitesCheckIfNeeded } from '@/features/menu/public/trevvo/runTrevvoPrerequisitesCheckIfNeeded';
import { refreshAttractions } from '@/features/shop/public/attractions/refreshAttractions';
import { fetchTranslations } from '@/localisation/v1/textRuntime';
import { fetchTranslationsV2 } from '@/localisation/v2/textRuntime';
import type { StartSteps } from './runStartSteps';
import { configureTravelInformation } from './steps/configureTravelInformation';
import { lookUpLocationPermission, saveLocationAndNotificationPermission } from './steps/savePermissions';
import { startAnalyticsSession } from './steps/startAnalyticsSession';
import { updateMapPois } from './steps/updateMapPois';

// biome-ignore format: one step a line
export const startSteps: StartSteps = {
  whileRestoring: [
    configureTravelInformation,
    lookUpLocationPermission,
  ],
  onceRestored: [
    startAnalyticsSession,
    refreshAttractions,
    updateMapPois,
    saveLocationAndNotificationPermission,
    migrateCombineExistingFavorites,
    fetchTranslationsV2,
    fetchTranslations,
    runTrevvoPrerequisitesCheckIfNeeded,
  ],
};
