import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const duration = {
  minutesShort: t('min', 'min'),
};

export const generic = {
  addBtn: t('Toevoegen', 'Add'),
  cancelBtn: t('Annuleren', 'Cancel'),
  closeBtn: t('Sluit', 'Close'),
  contactUs: t('neem contact op', 'contact us'),
  customerServicePhoneNr: t(outside.customerServicePhone, outside.customerServicePhone),
  edit: t('Wijzig', 'Edit'),
  error: t('Oeps, er ging iets mis. Probeer je het opnieuw?', 'Oops, something went wrong. Please try again.'),
  filterBtn: t('Filteren', 'Filter'),
  hourShort: t('u', 'h'),
  howItWorks: t('Hoe werkt het?', 'How does it work?'),
  meterWalking: t('{0} meter lopen', '{0} meter by foot'),
  millimeter: t('millimeter', 'millimeter'),
  minutes: t('minuten', 'minutes'),
  minutesShort: t('min', 'min'),
  okBtn: t('Oké', 'Ok'),
  removeBtn: t('Verwijderen', 'Remove'),
  saveBtn: t('Opslaan', 'Save'),
  vehicle: t('voertuig', 'vehicle'),
  weekdaysShort: {
    friday: t('vrij', 'Fri'),
    monday: t('ma', 'Mon'),
    saturday: t('za', 'Sat'),
    sunday: t('zo', 'Sun'),
    thursday: t('do', 'Thu'),
    tuesday: t('di', 'Tue'),
    wednesday: t('woe', 'Wed'),
  },
};

export const navigator = {
  back: t('Terug', 'Back'),
};
