import { t } from '@/localisation/textPair';

export const departures = {
  departureRoute: {
    cancelledJourney: t('cancelledJourney', 'cancelledJourney'),
    showPreviousStopsPressable: {
      text: t('text', 'text'),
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
    secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
  },
  departuresScreenHeader: {
    text: t('text', 'text'),
  },
  favoriteStops: {
    text: t('text', 'text'),
  },
  lineRouteError: {
    message: t('message', 'message'),
    secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
  },
  nearbyStops: {
    text: t('text', 'text'),
  },
  nextDeparturesError: {
    genericError: {
      message: t('message', 'message'),
    },
    networkError: {
      message: t('message', 'message'),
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
      text: t('text', 'text'),
    },
  },
  searchedStopsError: {
    noStopsFoundError: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
  },
  stopDetails: {
    about: {
      text: t('text', 'text'),
    },
    addFavorite: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
    departingLines: {
      text: t('text', 'text'),
      noneFound: {
        text: t('text', 'text'),
      },
    },
    nearbyLocations: {
      text: t('text', 'text'),
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      noneFound: {
        text: t('text', 'text'),
      },
      openMaps: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
    },
    notVisuallyAccessible: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
    notWheelchairAccessible: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
    removeFavorite: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
    stop: {
      genericError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
    },
    tabs: {
      departures: {
        text: t('text', 'text'),
      },
      nearby: {
        text: t('text', 'text'),
      },
      stopwise: {
        text: t('text', 'text'),
      },
    },
    unknownAccessibility: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
    visuallyAccessible: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
    wheelchairAccessible: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      text: t('text', 'text'),
    },
  },
  stopsListError: {
    genericError: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
    networkError: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
  },
  stopsListMessage: {
    noNearbyStops: {
      message: t('message', 'message'),
    },
  },
  swapDirectionsButton: {
    accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
  },
};
