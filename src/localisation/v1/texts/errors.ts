import { t } from '@/localisation/textPair';

export const errors = {
  activationFailed: t('Activeren mislukt', 'Activation failed'),
  amyyon: {
    1087: t(
      'De actieperiode van deze actiecode is verlopen of nog niet gestart',
      'The promotional period of this code has expired or not yet started',
    ),
    1088: t('Deze actiecode is niet geldig', 'This promotion code is not valid'),
    1089: t('Deze actiecode is al gebruikt', 'This promotional code has already been used'),
    1091: t('Actiecode reserveren mislukt', 'Unable to activate code'),
    1093: t(
      'Deze actiecode is momenteel gereserveerd, probeer het later nog eens',
      'This promotional code is currently reserved, please try again later',
    ),
    1094: t('Kortingsbedrag kan niet bepaald worden', 'Unable to determine discount amount'),
    8001: t('ProductId is verplicht', 'ProductId is mandatory'),
    8002: t('ProductId is onbekend', 'ProductId is unknown'),
    8006: t('Geen tarief gevonden voor product/datum-combinatie', 'No fare found for product/date combination'),
    8101: t('TicketId is verplicht', 'TicketId is mandatory'),
    8102: t('TicketId is ongeldig', 'TicketId is invalid'),
    8103: t('Ticket kon niet gevonden worden', 'Ticket could not be found'),
    couldNotSubscribeToOffers: t(
      'Er ging iets mis bij het inschrijven voor de aanbiedingen. Probeer het opnieuw.',
      'Something went wrong during subscription. Please try again.',
    ),
    emailRequiredForActionCode: t(
      'Actie code heeft een verplicht email adres maar deze is niet opgegeven.',
      'Action code has required email but email was not provided.',
    ),
    internalServerError: t(
      'Er is een onbekende fout opgetreden. Probeer het later nog eens.',
      'An unknown error has occurred. Please try again later.',
    ),
  },
  failedToGetLocation: t('Je locatie kon niet gevonden worden.', 'Your location could not be found.'),
  paymentFailed: t('Betaling mislukt', 'Payment failed'),
};
