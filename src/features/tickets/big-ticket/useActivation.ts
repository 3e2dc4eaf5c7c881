/*
 * Hands the big ticket a single function that opens a dialog; the store's action is dispatched
 * only once the button in it is pressed. A failure ends in an alert, and success is announced for
 * those who can't see the barcode appear.
 */
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { unwrapResult } from '@/app/store/unwrapResult';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { offerAction } from '@/design-system/modals/offerAction';
import { explainError } from '@/features/shop/public/ticketing/describeError';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { announce } from '@/platform/announcing/announce';
import { isActivatedPurchase } from '../public/records/purchasePredicates';
import { barcodeStore } from '../public/store/barcodeStore';

/** Activates a purchase, after asking whether the traveller is sure. What comes of it is in the store. */
export function useActivation(purchaseId: string): () => void {
  const dispatch = useAppDispatch();
  const { actions } = useService(barcodeStore);

  async function activate() {
    Log.debug('Activating purchase: {PurchaseId}', purchaseId);
    try {
      // Unwrapping happens inside the try, so a failure that it throws reaches the same alert as
      // one from the dispatch.
      const purchase = unwrapResult(await dispatch(actions.activatePurchase(purchaseId)));
      // An answer may come back with a purchase that isn't activated yet. Nothing is announced
      // then.
      if (isActivatedPurchase(purchase)) announce(i18n.shop.ticketCarousel.activated);
    } catch (error) {
      showAlert(i18n.shop.errors.activationFailed, explainError(error));
    }
  }

  return () => {
    const { title, message, button } = i18n.shop.ticketCarousel.alert.activateTicket;
    offerAction(title, message, { text: button, onPress: activate });
  };
}
