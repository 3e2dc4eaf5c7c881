import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { unwrapResult } from '@/app/store/unwrapResult';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { explainError } from '@/features/shop/public/ticketing/describeError';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { announce } from '@/platform/announcing/announce';
import { isBarcodeDelayed } from '../public/amyyon/BarcodeDelayedError';
import { barcodeStore } from '../public/store/barcodeStore';

/** Activates a purchase, after asking whether the traveller is sure. */
export function useActivation(purchaseId: string) {
  const dispatch = useAppDispatch();
  const { actions } = useService(barcodeStore);
  const [progress, setProgress] = useState<'none' | 'activating' | 'barcodeDelayed'>('none');

  async function activate() {
    Log.debug('Activating purchase: {PurchaseId}', purchaseId);
    setProgress('activating');
    try {
      unwrapResult(await dispatch(actions.activatePurchase(purchaseId)));
      setProgress('none');
      announce(i18n.shop.ticketCarousel.activated);
    } catch (error) {
      if (isBarcodeDelayed(error)) return setProgress('barcodeDelayed');
      setProgress('none');
      showAlert(i18n.shop.errors.activationFailed, explainError(error));
    }
  }

  function confirm() {
    const { title, button } = i18n.shop.ticketCarousel.alert.activateTicket;
    showAlert(title, '', [
      { text: i18n.general.close, style: 'cancel' },
      { text: button, style: 'default', onPress: activate },
    ]);
  }

  return { progress, confirm };
}
