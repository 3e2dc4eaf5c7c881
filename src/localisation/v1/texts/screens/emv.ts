import { t } from '@/localisation/textPair';

export const emv = {
  downloadHistory: {
    description: t('Description', 'Description'),
    download: t('Download', 'Download'),
    downloadComplete: {
      description: t('Description', 'Description'),
      title: t('Title', 'Title'),
    },
    error: {
      fromDateBeforeToDate: t('Vanaf-datum mag niet na tot-datum liggen', "From date can't be later than until date"),
      periodInFuture: t('De periode mag niet in de toekomst liggen', "The time period can't be in the future"),
      periodTooLong: t('Kies een periode van maximaal 3 maanden', 'Pick a period of at most 3 months'),
    },
    fileDescription: t('Reishistorie {fromDate} - {toDate}', 'Travel history {fromDate} - {toDate}'),
    modalHeader: t('Modal header', 'Modal header'),
    title: t('Title', 'Title'),
  },
  filterHistory: {
    applyFilters: t('Apply filters', 'Apply filters'),
    description: t('Description', 'Description'),
    modalHeader: t('Modal header', 'Modal header'),
    title: t('Title', 'Title'),
  },
  historyRangePicker: {
    fromDate: t('From date', 'From date'),
    toDate: t('To date', 'To date'),
  },
  myBearers: {
    card: {
      addedOn: t('Added on', 'Added on'),
      edit: t('Edit', 'Edit'),
      editModalHeader: t('Edit modal header', 'Edit modal header'),
      editModalTitle: t('Edit modal title', 'Edit modal title'),
      remove: t('Remove', 'Remove'),
      removeButton: t('Remove button', 'Remove button'),
    },
    cardTypesExplanation: t('Card types explanation', 'Card types explanation'),
    history: {
      dateBeforeError: t('Date before error', 'Date before error'),
      generalError: t(
        'Er ging iets mis. Probeer je het later opnieuw?',
        'Something went wrong. Please try again later.',
      ),
      loadMoreButton: t('Load more button', 'Load more button'),
      noHistoryFound: t('No history found', 'No history found'),
      scrollUp: t('Scroll up', 'Scroll up'),
      travelHistoryFrom: t('Travel history from', 'Travel history from'),
    },
    linkCardBullet1: t('Link card bullet1', 'Link card bullet1'),
    linkCardBullet2: t('Link card bullet2', 'Link card bullet2'),
    linkCardBullet3: t('Link card bullet3', 'Link card bullet3'),
    linkCardBulletsTitle: t('Link card bullets title', 'Link card bullets title'),
    linkCardButton: t('Link card button', 'Link card button'),
    noBearersLinked: t('No bearers linked', 'No bearers linked'),
    title: t('Title', 'Title'),
  },
};
