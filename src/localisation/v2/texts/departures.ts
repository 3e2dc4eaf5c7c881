import { t } from '@/localisation/textPair';

export const departures = {
  departureRoute: {
    cancelledJourney: t('Deze rit is komen te vervallen', 'This trip has been canceled'),
    cancelledStop: t('Deze halte vervalt', 'This stop is skipped'),
    /** For a screen reader. */
    vehicleIsHere: {
      Bus: t('de bus is hier', 'the bus is here'),
      Ferry: t('het veer is hier', 'the ferry is here'),
      Metro: t('de metro is hier', 'the metro is here'),
      Train: t('de trein is hier', 'the train is here'),
      Tram: t('de tram is hier', 'the tram is here'),
      Unknown: t('het voertuig is hier', 'the vehicle is here'),
    },
    showPreviousStopsPressable: {
      text: t('Toon alle voorgaande haltes', 'Show all previous stops'),
    },
    vehiclePosition: {
      live: t('Live', 'Live'),
      notLive: t('Niet live', 'Not live'),
    },
  },
  departureRouteError: {
    message: t(
      'Er ging iets mis bij het ophalen van lijn {{linePlanningNumber}}.',
      'Something went wrong while retrieving a line {{linePlanningNumber}}.',
    ),
    secondaryMessage: t('Probeer het later opnieuw.', 'Please try again later'),
  },
  departuresScreenHeader: {
    text: t('Vertrektijden', 'Departure times'),
  },
  favoriteStops: {
    text: t('Favoriete haltes', 'Favorite stops'),
  },
  lineRouteError: {
    message: t(
      'Er ging iets mis bij het ophalen van lijn {{linePlanningNumber}}.',
      'Something went wrong while retrieving a line {{linePlanningNumber}}.',
    ),
    secondaryMessage: t('Probeer het later opnieuw.', 'Please try again later'),
  },
  noTripInDirection: t(
    '{{line}} rijdt voorlopig niet in deze richting.',
    '{{line}} has no trip in this direction for now.',
  ),
  nearbyStops: {
    text: t('In je buurt', 'Nearby'),
  },
  nextDeparturesError: {
    genericError: {
      message: t('Kon geen vertrektijden vinden.', 'Could not find departure times.'),
    },
    networkError: {
      message: t(
        'Geen vertrektijden gevonden door een netwerkfout.',
        'No departure times found due to a network error.',
      ),
    },
  },
  nextDeparturesMessage: {
    noDepartures: {
      message: t(
        'Geen vertrektijden gevonden in het komende uur voor deze halte.',
        'No departures found in the next hour for this stop.',
      ),
    },
  },
  searchbar: {
    placeholder: {
      text: t('Zoek op lijn of halte', 'Search by line or stop'),
    },
  },
  searchedStopsError: {
    noStopsFoundError: {
      message: t('Geen haltes of lijnen gevonden.', 'No stops or lines found.'),
      secondaryMessage: t('Probeer een andere naam.', 'Try another name.'),
    },
  },
  stopDetails: {
    about: {
      text: t('Over deze halte', 'About this stop'),
    },
    addFavorite: {
      accessibilityLabel: t('Maak deze halte favoriet', 'Add this stop as favorite'),
    },
    departingLines: {
      text: t('Lijnen vanuit deze halte', 'Lines from this stop'),
      noneFound: {
        text: t('Geen lijnen gevonden voor deze halte', 'No lines found for this stop'),
      },
    },
    nearbyLocations: {
      text: t('Locaties in de buurt', 'Locations nearby'),
      networkError: {
        message: t(
          'Geen locaties in de buurt gevonden door een netwerkfout.',
          'No nearby locations found due to a network error.',
        ),
        secondaryMessage: t('Controleer je internetinstellingen.', 'Check your network settings.'),
      },
      noneFound: {
        text: t('Geen locaties in de buurt gevonden', 'No locations nearby'),
      },
      openMaps: {
        accessibilityLabel: t('Open looproute in Google Maps', 'Open walking route in Google Maps'),
      },
    },
    notVisuallyAccessible: {
      accessibilityLabel: t('Deze halte heeft geen geleidelijn', 'This stop has no guideline'),
      text: t('Geleidelijn niet aanwezig', 'Guideline not present'),
    },
    notWheelchairAccessible: {
      accessibilityLabel: t('Deze halte is niet rolstoeltoegankelijk', 'This stop is not wheelchair accessible'),
      text: t('Niet rolstoeltoegankelijk', 'Not wheelchair accessible'),
    },
    removeFavorite: {
      accessibilityLabel: t('Verwijder deze halte als favoriet', 'Remove this stop as favorite'),
    },
    stop: {
      genericError: {
        message: t(
          'Oeps, er ging iets mis bij het ophalen van de halte-informatie.',
          'Oops, something went wrong while retrieving the stop information.',
        ),
        secondaryMessage: t('Probeer het later opnieuw.', 'Try again later.'),
      },
      networkError: {
        message: t(
          'Geen halte-informatie gevonden door een netwerkfout.',
          'No stop information found due to a network error.',
        ),
        secondaryMessage: t('Controleer je internetinstellingen.', 'Check your network settings.'),
      },
    },
    tabs: {
      departures: {
        text: t('Vertrekkende lijnen', 'Departing lines'),
      },
      nearby: {
        text: t('In de buurt', 'Nearby'),
      },
      stopwise: {
        text: t('Stopmaat', 'Accessibility'),
      },
    },
    unknownAccessibility: {
      accessibilityLabel: t(
        'Er is geen informatie over de toegankelijkheid van deze halte',
        'There is no information about the accessibility of this stop',
      ),
      text: t('Geen informatie over toegankelijkheid', 'No accessibility information'),
    },
    visuallyAccessible: {
      accessibilityLabel: t('Deze halte heeft een geleidelijn', 'This stop has a guideline'),
      text: t('Geleidelijn aanwezig', 'Guideline present'),
    },
    wheelchairAccessible: {
      accessibilityLabel: t('Deze halte is rolstoeltoegankelijk', 'This stop is wheelchair accessible'),
      text: t('Rolstoeltoegankelijk', 'Wheelchair accessible'),
    },
  },
  stopsListError: {
    genericError: {
      message: t(
        'Oeps, er ging iets mis bij het ophalen van de haltes.',
        'Oops, something went wrong while retrieving the stops.',
      ),
      secondaryMessage: t('Probeer het later opnieuw.', 'Try again later.'),
    },
    networkError: {
      message: t('Geen haltes gevonden door een netwerkfout.', 'No stops found due to a network error.'),
      secondaryMessage: t('Controleer je internet instellingen.', 'Check your network settings.'),
    },
  },
  stopsListMessage: {
    noNearbyStops: {
      message: t(
        'Geen haltes gevonden in de buurt van je huidige locatie.',
        'No stops found near your current location.',
      ),
    },
  },
  swapDirectionsButton: {
    accessibilityLabel: t('Wissel richting', 'Switch direction'),
  },
};
