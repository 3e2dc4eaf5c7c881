import { useEffect } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { openOrTell } from '../openOrTell';
import { customerSupportStore } from './customerSupportStore';

/**
 * Gives what opens a chat with customer service with a text filled in, and shows `failure` when nothing can open it.
 * Nothing while the CMS has named no such contact.
 */
export function useWhatsAppMessage() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(customerSupportStore);
  const contact = useAppSelector(selectors.whatsAppContactMethod);

  useEffect(() => {
    dispatch(actions.refreshContactMethods());
  }, [dispatch, actions]);

  if (!contact) return undefined;
  return (text: string, failure: string) => openOrTell(`${contact.openUrl}?text=${encodeURIComponent(text)}`, failure);
}
