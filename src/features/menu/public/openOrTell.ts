import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';

/** Hands an address to the app that serves it, and tells the traveller when there is none. */
export async function openOrTell(address: string, failure = i18n.errorMessage.cannotOpen.message): Promise<void> {
  if (!(await openAddress(address))) showAlert('', failure);
}
