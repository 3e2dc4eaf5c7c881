/*
 * Draws the form for the contact details of an invoice on top of the invoice store. The values
 * come from the store and each edit goes straight back to it, together with a fresh verdict on
 * whether the whole is valid. That verdict is what the order button outside this form waits for.
 * Only the memory of which fields were edited is local.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { FormError } from '@/design-system/form/FormError';
import { i18n } from '@/localisation/v2/i18n';
import { emailInput, FormTextField } from '../FormTextField';
import { invoiceStore } from '../public/invoice/invoiceStore';
import { CheckRow } from './CheckRow';
import { type InvoiceField, invalidFieldsOf } from './invoiceRules';

/**
 * The order here is the order on the screen.
 */
const nameAndAddress: InvoiceField[] = [
  'firstName',
  'prefix',
  'lastName',
  'street',
  'houseNumber',
  'postalCode',
  'city',
  'country',
];

const inputs: Partial<Record<InvoiceField, TextInputProps>> = {
  email: emailInput,
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
};

/** Every keystroke is stored, for the next order. A field is only marked once it has been edited. */
export function InvoiceDetails() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(invoiceStore);
  const contactInfo = useAppSelector(selectors.contactInfo);
  const isInvoiceToName = useAppSelector(selectors.isInvoiceToName);
  const [edited, setEdited] = useState<Partial<Record<InvoiceField, true>>>({});
  // An empty first name counts as invalid from the start, but is only marked after the traveller
  // has typed in it.
  const marked = invalidFieldsOf(contactInfo, isInvoiceToName).filter((name) => edited[name]);
  const texts = i18n.shop.invoiceDetails;

  function edit(name: InvoiceField, text: string) {
    // The verdict below has to be on this copy: contactInfo still holds the text from before the
    // keystroke.
    const changed = { ...contactInfo, [name]: text };
    setEdited({ ...edited, [name]: true });
    dispatch(actions.setInvoiceContactInfo(changed));
    dispatch(actions.setHasValidContactInfo(invalidFieldsOf(changed, isInvoiceToName).length === 0));
  }

  // The switch changes which fields are required, so the verdict must be renewed although no text
  // changed. With a good email and no first name, the details are valid until the box is ticked
  // and invalid after it. For the same reason isToName is used, not the value of the last render.
  function setToName(isToName: boolean) {
    dispatch(actions.setIsInvoiceToName(isToName));
    dispatch(actions.setHasValidContactInfo(invalidFieldsOf(contactInfo, isToName).length === 0));
  }

  // Called as a function and not used as a component: a component made anew at each render would
  // remount its input, and the keyboard would lose its field after each letter.
  const field = (name: InvoiceField) => (
    <FormTextField
      key={name}
      {...inputs[name]}
      label={texts[name]}
      value={contactInfo[name]}
      isInvalid={marked.includes(name)}
      onChangeText={(text) => edit(name, text)}
    />
  );

  return (
    <>
      {field('email')}
      <CheckRow label={i18n.shop.invoiceRequest.onNameLabel.text} value={isInvoiceToName} onValueChange={setToName} />
      {isInvoiceToName && nameAndAddress.map(field)}
      {isInvoiceToName && marked.length > 0 && <FormError>{texts.validationErrorsSummary}</FormError>}
    </>
  );
}
