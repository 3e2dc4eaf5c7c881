import { t } from '@/localisation/textPair';
import { swipePlannerGuide } from './guides/swipePlanner';

export const map = {
  followButton: {
    accessibilityLabel: t('Volg huidige positie op kaart', 'Follow current position on map'),
  },
  maasDetails: {
    accu: t('% accu', '% battery'),
    allFares: t('Alle prijzen', 'All fares'),
    available: t('beschikbaar', 'available'),
    fareFrom: t('Prijs vanaf', 'Starting at'),
    fares: t('Prijzen', 'Fares'),
    howItWorks: t('Hoe werkt het?', 'How does it work?'),
    moreInformation: t('Meer informatie', 'More information'),
    navigateButton: t('Navigeer naar', 'Navigate to'),
    openingHours: t('Openingstijden', 'Opening hours'),
    planJourneyButton: t('Plan reis', 'Plan journey'),
    reserve: t('Reserveren', 'Reserve'),
    speedUnit: t('km/h', 'km/h'),
  },
  maasFares: {
    headerTitle: t('Prijzen', 'Fares'),
    maximum: t('Maximaal', 'Maximum'),
  },
  search: {
    error: t('Er is een fout opgetreden bij het zoeken', 'Something went wrong while searching'),
    noResults: t('Er zijn geen resultaten gevonden', 'No results were found'),
    placeholder: t('Adres, halte, station', 'Address, stop, station'),
  },
  servicePointDetails: {
    planJourney: t('Plan reis', 'Plan journey'),
    servicePointTypes: {
      AVM: t('Gele ophaal- en oplaadautomaat', 'Yellow add value machine'),
      serviceAndTickets: t('Service & tickets balie', 'Service & Tickets kiosk'),
      servicePoint: t('Servicepunt', 'Service point'),
      vendingMachineFull: t('Verkoop- en oplaadautomaat', 'Ticket Vending machine'),
      vendingMachineLight: t('Verkoop- en oplaadautomaat (cashloos)', 'Ticket Vending machine (no cash)'),
    },
  },
  swipePlanner: {
    addFavorite: t('Favoriet toevoegen', 'Add favorite'),
    myLocation: t('Mijn locatie', 'My location'),
    otherLocation: t('Anders', 'Other'),
    spoken: {
      chosen: t('Gekozen als vertrekpunt:', 'Chosen as starting point:'),
      from: t('Reis vanaf', 'Travel from'),
      to: t('Reis naar', 'Travel to'),
    },
    howItWorks: {
      content: swipePlannerGuide,
      link: t('Hoe werkt het?', 'How does it work?'),
      title: t('De sleepplanner', 'The swipe planner'),
    },
  },
  tabs: {
    currentLocation: t('huidige locatie', 'current location'),
    locationDeclined: t(
      'Je locatie wordt momenteel niet gedeeld, zet deze aan om aanbod in de buurt te zien.',
      'Your location is not being shared at the moment, enable your location to see availability in your surroundings.',
    ),
    nearby: t('In de buurt van', 'Near'),
    maas: {
      title: t('Deelvervoer', 'Shared transport'),
      networkError: {
        message: t(
          'Geen deelvervoer gevonden door een netwerkfout.',
          'No shared transport found due to a network error.',
        ),
        secondaryMessage: t('Controleer je internetverbinding.', 'Check your internet connection.'),
      },
      noResultsError: {
        message: t('Geen deelvervoer gevonden', 'No shared transport found.'),
      },
    },
    publicTransport: {
      title: t('Openbaar vervoer', 'Public transport'),
      networkError: {
        message: t('Geen haltes gevonden door een netwerkfout.', 'No stops found due to a network error.'),
        secondaryMessage: t('Controleer je internetverbinding.', 'Check your internet connection.'),
      },
      noResultsError: {
        message: t('Geen haltes gevonden', 'No stops found.'),
      },
    },
    servicePoints: {
      title: t('Servicepunten', 'Service points'),
      networkError: {
        message: t(
          'Geen servicepunten gevonden door een netwerkfout.',
          'No service points found due to a network error.',
        ),
        secondaryMessage: t('Controleer je internetverbinding.', 'Check your internet connection.'),
      },
      noResultsError: {
        message: t('Geen servicepunten gevonden', 'No service points found.'),
      },
    },
  },
  topTabs: {
    highlights: t('Highlights', 'Highlights'),
    nearby: t('In de buurt', 'Nearby'),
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
