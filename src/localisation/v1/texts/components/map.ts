import { t } from '@/localisation/textPair';

export const map = {
  filter: {
    categoryLabels: {
      maas: t('Maas', 'Maas'),
      publicTransport: t('Public transport', 'Public transport'),
      servicePoints: t('Service points', 'Service points'),
    },
    nearby: {
      maas: {
        declinedLocation: t('Declined location', 'Declined location'),
        error: t('Error', 'Error'),
        excludedAllFilters: t('Excluded all filters', 'Excluded all filters'),
        noneFound: t('None found', 'None found'),
      },
      publicTransport: {
        declinedLocation: t('Declined location', 'Declined location'),
        error: t('Error', 'Error'),
        excludedAllFilters: t('Excluded all filters', 'Excluded all filters'),
        noneFound: t('None found', 'None found'),
      },
      servicePoints: {
        declinedLocation: t('Declined location', 'Declined location'),
        error: t('Error', 'Error'),
        excludedAllFilters: t('Excluded all filters', 'Excluded all filters'),
        noneFound: t('None found', 'None found'),
      },
    },
    nearbyItems: {
      maas: t('Maas', 'Maas'),
      publicTransport: t('Public transport', 'Public transport'),
      servicePoints: t('Service points', 'Service points'),
    },
    nearbyLocation: t('Nearby location', 'Nearby location'),
    nearbyMessage: {
      declinedLocation: t('Declined location', 'Declined location'),
      error: t('Error', 'Error'),
      excludedAllFilters: t('Excluded all filters', 'Excluded all filters'),
      noneFound: t('None found', 'None found'),
    },
  },
  maasBottomsheet: {
    accu: t('% accu', '% battery'),
    allFares: t('All fares', 'All fares'),
    available: t('beschikbaar', 'available'),
    fareFrom: t('Fare from', 'Fare from'),
    fares: t('Fares', 'Fares'),
    howItWorks: t('How it works', 'How it works'),
    moreInformation: t('More information', 'More information'),
    navigateButton: t('Navigate button', 'Navigate button'),
    openingHours: t('Opening hours', 'Opening hours'),
    planJourneyButton: t('Plan journey button', 'Plan journey button'),
    reserve: t('Reserve', 'Reserve'),
    speedUnit: t('Speed unit', 'Speed unit'),
  },
  poiDetails: {
    planJourney: t('Plan journey', 'Plan journey'),
  },
};
