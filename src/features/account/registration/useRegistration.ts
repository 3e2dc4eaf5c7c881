/*
 * Holds the typed user, the last error and the step of a registration. Typing goes through
 * setField, and createAccount moves the step from editing to requesting, then to registered, or
 * back to editing with the input kept.
 */
import { useState } from 'react';
import { useService } from '@/app/registry/useService';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { MijnVelunoUser } from '../public/records/user';
import type { PersonField } from '../views/personFields';

export function useRegistration(onFailure: () => void) {
  const service = useService(MijnVelunoService);
  const [user, setUser] = useState<MijnVelunoUser>({});
  const [isEmailChecked, setIsEmailChecked] = useState(false);
  const [error, setError] = useState<unknown>();
  const [step, setStep] = useState<'editing' | 'requesting' | 'registered'>('editing');
  const isEmailAtFault = error === MijnVelunoError.inputNotValid || error === MijnVelunoError.accountAlreadyExists;

  // The functional update keeps both values when two fields change before the next render. A
  // change of email also replaces whatever error was there, including one from the service.
  function setField(field: PersonField | 'email', text: string) {
    setUser((typed) => ({ ...typed, [field]: text }));
    if (field === 'email') setError(validateEmail(text) ? undefined : MijnVelunoError.inputNotValid);
  }

  async function createAccount() {
    setStep('requesting');
    setError(undefined);
    try {
      await service.createAccount(user);
      setStep('registered');
    } catch (failure) {
      setError(failure);
      setStep('editing');
      onFailure();
    }
  }

  // The step isn't looked at here, nor does createAccount check canRegister: that is up to the
  // caller.
  const canRegister = Boolean(user.email) && isEmailChecked && !isEmailAtFault;
  return { user, setField, isEmailChecked, setIsEmailChecked, error, isEmailAtFault, step, canRegister, createAccount };
}

/** The back office has the last word. */
function validateEmail(text: string): boolean {
  // Exactly one @ is asked for: 'a@b' gives two parts and passes, '' gives one and 'a@b@c' three.
  return text.split('@').length === 2;
}
