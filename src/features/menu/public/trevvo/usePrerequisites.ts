/*
 * Gives components the outcome of the prerequisite check, and turns it into warnings they can
 * show.
 */
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v2/i18n';
import { type TrevvoPrerequisites, voveVudaStore } from './voveVudaStore';

export function usePrerequisites(): TrevvoPrerequisites {
  return useAppSelector(useService(voveVudaStore).selectors.prerequisites);
}

/** A warning for each prerequisite that isn't met. */
export function warningsOf(checked: TrevvoPrerequisites): { name: string; text: string }[] {
  const texts = i18n.voveVuda.widget;
  // biome-ignore format: one row a line
  const prerequisites = [
    { name: 'location', isMet: checked.hasLocationPermission, text: texts.permissionForLocationMissing },
    { name: 'motion-or-activity', isMet: checked.hasMotionOrActivityPermission, text: texts.permissionForMotionMissing },
    { name: 'notifications', isMet: checked.hasNotificationsPermission, text: texts.permissionForNotificationsMissing },
    { name: 'is-registered', isMet: checked.hasActiveSignIn, text: texts.notSignedInWarning },
  ];
  // The warnings keep the order of the rows: with only location and sign-in unmet, the result is
  // `location` and then `is-registered`. Before a first check every answer is `false`, which gives
  // all four.
  return prerequisites.filter(({ isMet }) => !isMet);
}
