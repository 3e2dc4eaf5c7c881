import { t } from '@/localisation/textPair';

export const travelAdvices = {
  currentLocationReplacement: t('Current location replacement', 'Current location replacement'),
  dateTime: {
    at: t('At', 'At'),
    today: t('Today', 'Today'),
    tomorrow: t('Tomorrow', 'Tomorrow'),
    yesterday: t('Yesterday', 'Yesterday'),
  },
  deletion: {
    cancel: t('Cancel', 'Cancel'),
    confirmationHeader: t('Confirmation header', 'Confirmation header'),
    delete: t('Delete', 'Delete'),
    header: t('Header', 'Header'),
  },
  expired: t('Expired', 'Expired'),
  future: {
    title: t('Title', 'Title'),
  },
  guide: t('Guide', 'Guide'),
  menu: {
    deleteAll: {
      future: t('Future', 'Future'),
      past: t('Past', 'Past'),
      planned: t('Planned', 'Planned'),
    },
    select: t('Select', 'Select'),
  },
  noAdvices: t('No advices', 'No advices'),
  openAdvice: t('Open advice', 'Open advice'),
  past: {
    title: t('Title', 'Title'),
  },
  planAgain: t('Plan again', 'Plan again'),
  planned: {
    title: t('Title', 'Title'),
  },
  title: t('Title', 'Title'),
};
