/*
 * Keeps the loaded record, the draft of what is typed and the edit mode together. The draft covers
 * the loaded data while it exists. Ending edit mode starts a save: success moves the draft into
 * the query's data, and failure brings edit mode back with the draft intact.
 */
import { useState } from 'react';
import { useService } from '@/app/registry/useService';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { MijnVelunoUser } from '../public/records/user';

export function usePersonalInformation() {
  const service = useService(MijnVelunoService);
  const isMounted = useIsMountedRef();
  const query = useAccountQuery(['person'], () => service.getPersonalInformation());
  const [isEditMode, setIsEditMode] = useState(false);
  // What is typed stands apart from what was loaded until it is saved, so that no load can take it away.
  const [draft, setDraft] = useState<MijnVelunoUser>();
  const personalData = draft ?? query.data;

  async function save(edited: MijnVelunoUser) {
    try {
      await service.updatePersonalInformation(edited);
      query.update(() => edited);
      // Each change makes a new object, so identity tells whether typing went on during the save.
      // A newer draft is kept.
      setDraft((typed) => (typed === edited ? undefined : typed));
    } catch (failure) {
      // The toggle left edit mode before the save had an outcome.
      setIsEditMode(true);
      showSaveFailure(failure === MijnVelunoError.failedSavingAccount && isMounted.current === true);
    }
  }

  function toggleEditMode() {
    setIsEditMode(!isEditMode);
    // Still the value from before the toggle, so true means that editing has just ended.
    if (isEditMode && personalData) save(personalData);
  }

  return {
    query: { ...query, data: personalData },
    isEditMode,
    hasUnsavedText: isEditMode && draft !== undefined,
    toggleEditMode,
    onChange: setDraft,
  };
}

function showSaveFailure(isInputAtFault: boolean): void {
  const { failedSavingAccount, unknown } = i18n.screens.mijnVeluno.personal.information.error;
  if (isInputAtFault) showAlert(failedSavingAccount.title, failedSavingAccount.message);
  else showAlert(unknown);
}
