import { t } from '@/localisation/textPair';

export const map = {
  followButton: {
    accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
  },
  maasDetails: {
    accu: t('% accu', '% battery'),
    allFares: t('allFares', 'allFares'),
    available: t('available', 'available'),
    fareFrom: t('fareFrom', 'fareFrom'),
    fares: t('fares', 'fares'),
    howItWorks: t('howItWorks', 'howItWorks'),
    moreInformation: t('moreInformation', 'moreInformation'),
    navigateButton: t('navigateButton', 'navigateButton'),
    openingHours: t('openingHours', 'openingHours'),
    planJourneyButton: t('planJourneyButton', 'planJourneyButton'),
    reserve: t('reserve', 'reserve'),
    speedUnit: t('km/h', 'km/h'),
  },
  maasFares: {
    headerTitle: t('headerTitle', 'headerTitle'),
    maximum: t('maximum', 'maximum'),
  },
  search: {
    error: t('error', 'error'),
    noResults: t('noResults', 'noResults'),
    placeholder: t('placeholder', 'placeholder'),
  },
  servicePointDetails: {
    planJourney: t('planJourney', 'planJourney'),
    servicePointTypes: {
      AVM: t('AVM', 'AVM'),
      serviceAndTickets: t('serviceAndTickets', 'serviceAndTickets'),
      servicePoint: t('servicePoint', 'servicePoint'),
      vendingMachineFull: t('vendingMachineFull', 'vendingMachineFull'),
      vendingMachineLight: t('vendingMachineLight', 'vendingMachineLight'),
    },
  },
  swipePlanner: {
    addFavorite: t('addFavorite', 'addFavorite'),
    myLocation: t('myLocation', 'myLocation'),
    otherLocation: t('otherLocation', 'otherLocation'),
    howItWorks: {
      content: t('content', 'content'),
      link: t('link', 'link'),
      title: t('title', 'title'),
    },
  },
  tabs: {
    currentLocation: t('huidige lokatie', 'current location'),
    locationDeclined: t('locationDeclined', 'locationDeclined'),
    nearby: t('nearby', 'nearby'),
    maas: {
      title: t('title', 'title'),
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      noResultsError: {
        message: t('message', 'message'),
      },
    },
    publicTransport: {
      title: t('title', 'title'),
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      noResultsError: {
        message: t('message', 'message'),
      },
    },
    servicePoints: {
      title: t('title', 'title'),
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      noResultsError: {
        message: t('message', 'message'),
      },
    },
  },
  topTabs: {
    highlights: t('highlights', 'highlights'),
    nearby: t('nearby', 'nearby'),
  },
};

export const swipePlanner = {
  picker: {
    ownTile: {
      camera: {
        permission: {
          warning: {
            appSettings: t('app-instellingen', 'app settings'),
            end: t(' om de toestemming te verlenen', ' to grant the permission'),
            start: t(
              'Voor het gebruik van de camera is cameratoestemming nodig. Open de ',
              'Camera permission is needed to use the camera. Open the ',
            ),
          },
        },
      },
    },
  },
};
