import { t } from '@/localisation/textPair';

export const travelAdvices = {
  currentLocationReplacement: t('Je locatie', 'Your location'),
  dateTime: {
    at: t('om', 'at'),
    today: t('Vandaag', 'Today'),
    tomorrow: t('Morgen', 'Tomorrow'),
    yesterday: t('Gisteren', 'Yesterday'),
  },
  deletion: {
    cancel: t('Annuleren', 'Cancel'),
    confirmationHeader: t(
      'Weet je zeker dat je de reisadviezen wilt verwijderen?',
      'Are you sure you want to delete the travel advices?',
    ),
    delete: t('Verwijderen', 'Delete'),
    header: t('Selecteer reisadviezen om te verwijderen', 'Select travel advices to delete'),
  },
  expired: t('verlopen', 'expired'),
  future: {
    title: t('Toekomstig', 'Future'),
  },
  guide: t(
    'Je slaat een reisadvies op via het menu in de reisdetails.',
    'A travel advice can be saved using the menu in the travel details screen.',
  ),
  menu: {
    deleteAll: {
      future: t('Verwijder alle toekomstige reisadviezen', 'Delete all future travel advices'),
      past: t('Verwijder alle reisadviezen uit het verleden', 'Delete all past travel advices'),
      planned: t('Verwijder alle geplande reisadviezen', 'Delete all planned travel advices'),
    },
    select: t('Selecteer reisadviezen', 'Select travel advices'),
  },
  noAdvices: t('Je hebt geen opgeslagen reisadviezen.', 'You have no travel advices saved.'),
  openAdvice: t('Open actueel reisadvies', 'Open up-to-date travel advice'),
  past: {
    title: t('Verleden', 'Past'),
  },
  planAgain: t('Plan opnieuw', 'Plan again'),
  planned: {
    title: t('Gepland', 'Planned'),
  },
  title: t('Mijn reizen', 'My trips'),
};
