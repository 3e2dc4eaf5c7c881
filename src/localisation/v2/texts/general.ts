import { t } from '@/localisation/textPair';

export const branding = {
  slogan: t('slogan', 'slogan'),
};

export const errorMessage = {
  default: {
    message: t('Oeps, er ging iets mis.', 'Oops, something went wrong.'),
    secondaryMessage: t('Probeer het later opnieuw.', 'Please try again later.'),
  },
  networkError: {
    message: t('Er is een netwerkfout opgetreden.', 'A network error has occurred.'),
    secondaryMessage: t('Controleer je internetverbinding.', 'Please check your internet connection.'),
  },
  noGeoLocation: {
    message: t('Je locatie kon niet gevonden worden.', 'Your location could not be found'),
  },
  paymentFailed: {
    message: t('Betaling mislukt', 'Payment failed'),
  },
};

export const general = {
  add: t('add', 'add'),
  arrival: t('Aankomst', 'Arrival'),
  back: t('back', 'back'),
  cancel: t('Annuleren', 'Cancel'),
  close: t('Sluiten', 'Close'),
  currentLocation: t('currentLocation', 'currentLocation'),
  departure: t('Vertrek', 'Departure'),
  direction: t('Richting', 'To'),
  done: t('Gereed', 'Done'),
  edit: t('edit', 'edit'),
  filter: t('filter', 'filter'),
  from: t('from', 'from'),
  howItWorks: t('howItWorks', 'howItWorks'),
  info: t('info', 'info'),
  next: t('Volgende', 'Next'),
  ok: t('Oke', 'Ok'),
  platformAbbreviated: t('Pl.', 'Pl.'),
  previous: t('Vorige', 'Previous'),
  remove: t('remove', 'remove'),
  save: t('Opslaan', 'Save'),
  select: t('select', 'select'),
  to: t('to', 'to'),
  via: t('Via', 'via'),
};

export const generalButton = {
  openLocationSettings: {
    text: t('Open locatie instellingen', 'Open location settings'),
  },
};

export const wait = {
  cta: {
    menu: t('menu', 'menu'),
    big: {
      title: t('title', 'title'),
    },
    small: {
      title: t('title', 'title'),
    },
  },
  webview: {
    title: t('title', 'title'),
  },
};
