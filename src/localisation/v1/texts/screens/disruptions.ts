import { t } from '@/localisation/textPair';

export const disruptions = {
  explanation: t('Explanation', 'Explanation'),
  future: {
    noFutureDisruptionsText: t('No future disruptions text', 'No future disruptions text'),
    title: t('Title', 'Title'),
  },
  lastUpdate: t('Last update', 'Last update'),
  line: t('Line', 'Line'),
  searchbar: {
    placeholder: t('Placeholder', 'Placeholder'),
  },
  title: t('Title', 'Title'),
  today: {
    delaysTitle: t('Delays title', 'Delays title'),
    disruptionsAndDelaysTitle: t('Disruptions and delays title', 'Disruptions and delays title'),
    disruptionsElevatorAndEscalatorTitle: t(
      'Disruptions elevator and escalator title',
      'Disruptions elevator and escalator title',
    ),
    disruptionsTitle: t('Disruptions title', 'Disruptions title'),
    filter: t('Filter', 'Filter'),
    filterButton: t('Filter button', 'Filter button'),
    filtersSelected: t('Filters selected', 'Filters selected'),
    noDisruptionCategoriesSelected: t('No disruption categories selected', 'No disruption categories selected'),
    noDisruptions: t('No disruptions', 'No disruptions'),
    noFilteredDisruptions: t('No filtered disruptions', 'No filtered disruptions'),
    noTodaysDisruptionsText: t('No todays disruptions text', 'No todays disruptions text'),
    redirectsTitle: t('Redirects title', 'Redirects title'),
    removeFilters: t('Remove filters', 'Remove filters'),
    title: t('Title', 'Title'),
  },
};
