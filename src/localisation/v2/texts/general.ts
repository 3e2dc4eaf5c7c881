import { t } from '@/localisation/textPair';

export const branding = {
  slogan: t('Heel Lindervoort binnen bereik', 'Veluno puts all of Lindervoort within reach'),
};

export const errorMessage = {
  cannotOpen: {
    message: t(
      'Op dit apparaat staat geen app die dit kan openen.',
      'There is no app on this device that can open this.',
    ),
  },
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
  add: t('Toevoegen', 'Add'),
  arrival: t('Aankomst', 'Arrival'),
  back: t('Terug', 'Back'),
  cancel: t('Annuleren', 'Cancel'),
  close: t('Sluiten', 'Close'),
  currentLocation: t('Huidige locatie', 'Current location'),
  departure: t('Vertrek', 'Departure'),
  direction: t('Richting', 'To'),
  /** For a screen reader. */
  found: t('Gevonden: {{count}}', 'Found: {{count}}'),
  done: t('Gereed', 'Done'),
  edit: t('Bewerk', 'Edit'),
  filter: t('Filter', 'Filter'),
  from: t('Van', 'From'),
  howItWorks: t('Hoe werkt dit?', 'How does it work?'),
  info: t('Info', 'Info'),
  next: t('Volgende', 'Next'),
  ok: t('Oké', 'Ok'),
  platformAbbreviated: t('Pl.', 'Pl.'),
  previous: t('Vorige', 'Previous'),
  remove: t('Verwijderen', 'Remove'),
  retry: t('Opnieuw proberen', 'Try again'),
  save: t('Opslaan', 'Save'),
  select: t('Selecteren', 'Select'),
  to: t('Naar', 'To'),
  via: t('Via', 'via'),
};

export const generalButton = {
  openLocationSettings: {
    text: t('Open locatie instellingen', 'Open location settings'),
  },
};

export const wait = {
  cta: {
    menu: t('Gratis tijdschriftartikelen', 'Free magazine articles (Dutch only)'),
    big: {
      title: t(
        'Gratis artikelen uit populaire tijdschriften voor onderweg!',
        'Free articles from popular magazines on the go!',
      ),
    },
    small: {
      title: t('Gratis artikelen lezen onderweg!', 'Read free articles on the go!'),
    },
  },
  webview: {
    title: t('Onderweg leesplezier', 'Enjoy reading on the go'),
  },
};
