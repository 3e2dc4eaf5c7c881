import { t } from '@/localisation/textPair';

export const disruptions = {
  explanation: t(
    'Hier zie je alle storingen, vertragingen en omleidingen.',
    'Here you see all disruptions, delays and diversions.',
  ),
  future: {
    noFutureDisruptionsText: t('Er zijn geen geplande werkzaamheden.', 'There is no planned work.'),
    title: t('Toekomstig', 'Future'),
  },
  lastUpdate: t('Laatste update:', 'Last update:'),
  line: t('Lijn', 'Line'),
  searchbar: {
    placeholder: t('Zoek op lijn of halte', 'Search by line or stop'),
  },
  title: t('Storingen', 'Disruptions'),
  today: {
    delaysTitle: t('Vertragingen', 'Delays'),
    disruptionsAndDelaysTitle: t('Storingen en vertragingen', 'Disruptions and delays'),
    disruptionsElevatorAndEscalatorTitle: t('Liften en roltrappen', 'Elevators and escalators'),
    disruptionsTitle: t('Storingen', 'Disruptions'),
    filter: t('filter', 'filter'),
    filterButton: t('Filteren', 'Filter'),
    filtersSelected: t('geselecteerd', 'selected'),
    noDisruptionCategoriesSelected: t(
      'Je hebt alle soorten storingen uitgezet. Wis de filters om ze weer te zien.',
      'You have turned off all types of disruptions. Clear the filters to see them again.',
    ),
    noDisruptions: t('Geen storingen', 'No disruptions'),
    noFilteredDisruptions: t('Geen storingen gevonden met deze filters.', 'No disruptions found with these filters.'),
    noTodaysDisruptionsText: t('Er zijn vandaag geen storingen.', 'There are no disruptions today.'),
    redirectsTitle: t('Omleidingen', 'Diversions'),
    removeFilters: t('Wis filters', 'Clear filters'),
    title: t('Vandaag', 'Today'),
  },
};
