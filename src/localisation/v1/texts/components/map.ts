import { t } from '@/localisation/textPair';

export const map = {
  filter: {
    categoryLabels: {
      maas: t('Deelvervoer', 'Shared mobility'),
      publicTransport: t('Openbaar vervoer', 'Public transport'),
      servicePoints: t('Servicepunten', 'Service points'),
    },
    nearby: {
      maas: {
        declinedLocation: t(
          'Zet je locatie aan om deelvervoer in de buurt te zien.',
          'Turn on your location to see shared mobility nearby.',
        ),
        error: t(
          'Het ophalen van deelvervoer is niet gelukt. Probeer het later opnieuw.',
          'Something went wrong while loading shared mobility. Please try again later.',
        ),
        excludedAllFilters: t(
          'Alle filters staan uit. Zet er een aan om deelvervoer te zien.',
          'All filters are off. Turn one on to see shared mobility.',
        ),
        noneFound: t('Geen deelvervoer in de buurt gevonden.', 'No shared mobility found nearby.'),
      },
      publicTransport: {
        declinedLocation: t(
          'Zet je locatie aan om haltes in de buurt te zien.',
          'Turn on your location to see stops nearby.',
        ),
        error: t(
          'Het ophalen van de haltes is niet gelukt. Probeer het later opnieuw.',
          'Something went wrong while loading the stops. Please try again later.',
        ),
        excludedAllFilters: t(
          'Alle filters staan uit. Zet er een aan om haltes te zien.',
          'All filters are off. Turn one on to see stops.',
        ),
        noneFound: t('Geen haltes in de buurt gevonden.', 'No stops found nearby.'),
      },
      servicePoints: {
        declinedLocation: t(
          'Zet je locatie aan om servicepunten van Veluno in de buurt te zien.',
          'Turn on your location to see Veluno service points nearby.',
        ),
        error: t(
          'Het ophalen van de servicepunten is niet gelukt. Probeer het later opnieuw.',
          'Something went wrong while loading the service points. Please try again later.',
        ),
        excludedAllFilters: t(
          'Alle filters staan uit. Zet er een aan om servicepunten te zien.',
          'All filters are off. Turn one on to see service points.',
        ),
        noneFound: t('Geen servicepunten van Veluno in de buurt gevonden.', 'No Veluno service points found nearby.'),
      },
    },
    nearbyItems: {
      maas: t('deelvervoer', 'shared mobility'),
      publicTransport: t('haltes', 'stops'),
      servicePoints: t('servicepunten', 'service points'),
    },
    nearbyLocation: t('In de buurt', 'Nearby'),
    nearbyMessage: {
      declinedLocation: t(
        'Zet je locatie aan om {nearbyItems} in de buurt te zien.',
        'Turn on your location to see {nearbyItems} nearby.',
      ),
      error: t(
        'Het ophalen van {nearbyItems} is niet gelukt. Probeer het later opnieuw.',
        'Something went wrong while loading {nearbyItems}. Please try again later.',
      ),
      excludedAllFilters: t(
        'Alle filters staan uit. Zet er een aan om {nearbyItems} te zien.',
        'All filters are off. Turn one on to see {nearbyItems}.',
      ),
      noneFound: t('Geen {nearbyItems} in de buurt gevonden.', 'No {nearbyItems} found nearby.'),
    },
  },
  maasBottomsheet: {
    accu: t('% accu', '% battery'),
    allFares: t('Alle tarieven', 'All fares'),
    available: t('beschikbaar', 'available'),
    fareFrom: t('vanaf', 'from'),
    fares: t('Tarieven', 'Fares'),
    howItWorks: t('Hoe werkt het?', 'How does it work?'),
    moreInformation: t('Meer informatie', 'More information'),
    navigateButton: t('Navigeren', 'Navigate'),
    openingHours: t('Openingstijden', 'Opening hours'),
    planJourneyButton: t('Plan reis', 'Plan journey'),
    reserve: t('Reserveren', 'Reserve'),
    speedUnit: t('km/u', 'km/h'),
  },
  poiDetails: {
    planJourney: t('Plan reis hierheen', 'Plan journey here'),
  },
};
