import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { MijnVelunoUser } from '../public/records/user';

export function usePersonalInformation() {
  const service = useService(MijnVelunoService);
  const isMounted = useIsMountedRef();
  const { data, error, refresh, update } = useAccountQuery(['person'], () => service.getPersonalInformation());
  const [isEditMode, setIsEditMode] = useState(false);
  // What is typed stands apart from what was loaded until it is saved, so that no load can take it away.
  const [draft, setDraft] = useState<MijnVelunoUser>();
  const personalData = draft ?? data;
  const isAtRest = !isEditMode && !draft;

  useWhenActive(() => isAtRest && refresh());
  useLeavingAfter(error, isAtRest || !data);

  async function save(edited: MijnVelunoUser) {
    try {
      await service.updatePersonalInformation(edited);
      update(() => edited);
      setDraft((typed) => (typed === edited ? undefined : typed));
    } catch (failure) {
      setIsEditMode(true);
      showSaveFailure(failure === MijnVelunoError.failedSavingAccount && isMounted.current === true);
    }
  }

  function toggleEditMode() {
    setIsEditMode(!isEditMode);
    if (isEditMode && personalData) save(personalData);
  }

  return { personalData, isEditMode, toggleEditMode, onChange: setDraft };
}

/** A refused session has already led to the account's root. */
function useLeavingAfter(loadFailure: Error | null, mayLeave: boolean): void {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => mayLeave && navigation.goBack());
  useEffect(() => {
    if (loadFailure && loadFailure !== MijnVelunoError.notAuthorized) leave();
  }, [loadFailure]);
}

function showSaveFailure(isInputAtFault: boolean): void {
  const { failedSavingAccount, unknown } = i18n.screens.mijnVeluno.personal.information.error;
  if (isInputAtFault) showAlert(failedSavingAccount.title, failedSavingAccount.message);
  else showAlert(unknown);
}
