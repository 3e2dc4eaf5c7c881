/*
 * Draws the check box for wanting an invoice. It keeps no state: a tap dispatches the new value
 * and the box follows the store. While it is off, contactInfoOf in Checkout gives an order no
 * contact details.
 */
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v2/i18n';
import { invoiceStore } from '../public/invoice/invoiceStore';
import { CheckRow } from './CheckRow';

export function InvoiceRequest() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(invoiceStore);
  const isInvoiceWanted = useAppSelector(selectors.isInvoiceWanted);
  return (
    <CheckRow
      label={i18n.shop.invoiceRequest.checkboxLabel.text}
      value={isInvoiceWanted}
      onValueChange={(isWanted) => dispatch(actions.setIsInvoiceWanted(isWanted))}
    />
  );
}
