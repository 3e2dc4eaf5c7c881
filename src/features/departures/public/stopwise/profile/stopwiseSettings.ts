/*
 * Lets components read the stored settings through the slice's selectors.
 */
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { stopwiseStore } from './stopwiseStore';

export function useIsStopwiseEnabled(): boolean {
  return useAppSelector(useService(stopwiseStore).selectors.isEnabled);
}

/**
 * This is the stored object itself, not a copy, so change it only through the slice's actions.
 */
export function useAccessibilityProfile(): AccessibilityProfile {
  return useAppSelector(useService(stopwiseStore).selectors.profile);
}
