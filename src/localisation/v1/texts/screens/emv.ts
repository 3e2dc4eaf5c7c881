import { t } from '@/localisation/textPair';

export const emv = {
  downloadHistory: {
    description: t(
      'Kies de periode waarvan je de reishistorie van je {bearerType} wilt downloaden.',
      'Select the time window of which you would like to download the travel history of your {bearerType}.',
    ),
    download: t('Download', 'Download'),
    downloadComplete: {
      description: t(
        'Je vindt de download in het notificatiecentrum',
        'Look for the download in the notification center',
      ),
      title: t('Download voltooid', 'Download complete'),
    },
    error: {
      fromDateBeforeToDate: t('Vanaf-datum mag niet na tot-datum liggen', "From date can't be later than until date"),
      periodInFuture: t('De periode mag niet in de toekomst liggen', "The time period can't be in the future"),
      periodTooLong: t('Kies een periode van maximaal 3 maanden', 'Pick a period of at most 3 months'),
    },
    fileDescription: t('Reishistorie {fromDate} - {toDate}', 'Travel history {fromDate} - {toDate}'),
    modalHeader: t('Download', 'Download'),
    title: t('Reishistorie downloaden', 'Download travel history'),
  },
  filterHistory: {
    applyFilters: t('Filters toepassen', 'Apply filters'),
    description: t(
      'Kies de periode waarvan je de reishistorie van je {bearerType} wilt zien.',
      'Select the time window of which you would like to see the travel history of your {bearerType}.',
    ),
    modalHeader: t('Filter', 'Filter'),
    title: t('Reishistorie filteren', 'Filter travel history'),
  },
  historyRangePicker: {
    fromDate: t('Datum van', 'Date from'),
    toDate: t('Datum tot en met', 'Date until'),
  },
  myBearers: {
    card: {
      addedOn: t('Toegevoegd op', 'Added on'),
      edit: t('Wijzig', 'Edit'),
      editModalHeader: t('Betaalpas wijzigen', 'Edit payment card'),
      editModalTitle: t('Betaalpas wijzigen', 'Edit payment card'),
      remove: t(
        'Weet je zeker dat je deze betaalpas wilt verwijderen?',
        'Are you sure you want to remove this payment card?',
      ),
      removeButton: t('Verwijder pas', 'Remove card'),
    },
    cardTypesExplanation: t(
      'Je kunt ook je telefoon of smartwatch koppelen.',
      'You can also link your phone or smartwatch.',
    ),
    history: {
      dateBeforeError: t(
        'De einddatum mag niet vóór de begindatum liggen.',
        'The end date cannot be before the start date.',
      ),
      generalError: t(
        'Er ging iets mis. Probeer je het later opnieuw?',
        'Something went wrong. Please try again later.',
      ),
      loadMoreButton: t('Meer laden', 'Load more'),
      noHistoryFound: t(
        'Geen reishistorie gevonden voor je {bearerType} {bearerName} tussen {fromDate} en {toDate}. Pas eventueel de filters aan.',
        'No history found for your {bearerType} {bearerName} between {fromDate} and {toDate}. Consider changing the filters.',
      ),
      scrollUp: t('Naar boven', 'Scroll up'),
      travelHistoryFrom: t('Reishistorie van', 'Travel history from'),
    },
    linkCardBullet1: t('Zie waar je in- en uitcheckte', 'See where you checked in and out'),
    linkCardBullet2: t('Zie wat elke reis kost', 'See what each trip costs'),
    linkCardBullet3: t('Download je reishistorie', 'Download your travel history'),
    linkCardBulletsTitle: t('Altijd zicht op je reizen met Veluno', 'Keep track of your trips with Veluno'),
    linkCardButton: t('Betaalpas koppelen', 'Link payment card'),
    noBearersLinked: t('Nog geen betaalpas gekoppeld', 'No payment card linked yet'),
    title: t('Betaalpas', 'Payment card'),
  },
};
