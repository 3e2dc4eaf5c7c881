import { useEffect, useEffectEvent, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { i18n } from '@/localisation/v1/i18n';
import type { AccessibilityProfile } from '../../public/stopwise/profile/AccessibilityProfile';
import { stopwiseStore } from '../../public/stopwise/profile/stopwiseStore';

export interface NeededWidth {
  text: string;
  error?: string;
  setText(text: string): void;
  /** Stores what was typed, if that is valid. */
  store(): void;
}

const largestWidth = 150;

/** The width as the traveller types it. That holds until the profile changes in any way, and is stored on leaving. */
export function useNeededWidth(profile: AccessibilityProfile): NeededWidth {
  const { setProfileSetting } = useService(stopwiseStore).actions;
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState<{ over: AccessibilityProfile; width?: number }>();
  const width = typed?.over === profile ? typed.width : profile.neededWidth;
  const error = findError(width);

  function store() {
    if (width === undefined || error || width === profile.neededWidth) return;
    dispatch(setProfileSetting({ setting: 'neededWidth', value: width }));
  }

  // A field that goes away tells of no lost focus.
  const onLeave = useEffectEvent(store);
  useEffect(() => () => onLeave(), []);

  return {
    text: String(width ?? ''),
    error,
    setText: (text) => setTyped({ over: profile, width: readWidth(text) }),
    store,
  };
}

function readWidth(text: string): number | undefined {
  const digits = text.replace(/\D/g, '');
  return digits === '' ? undefined : Number(digits);
}

function findError(width: number | undefined): string | undefined {
  const { neededWidthNoValueError, neededWidthTooBigError } = i18n.screens.stopwiseSettings;
  if (width === undefined) return neededWidthNoValueError;
  return width > largestWidth ? neededWidthTooBigError : undefined;
}
