import { t } from '@/localisation/textPair';

export const planner = {
  dashboard: {
    activeTicketButton: {
      expiresIn: t('Je ticket verloopt over: ', 'Your ticket expires in: '),
      openTicket: t('openTicket', 'openTicket'),
    },
  },
  dateTimePicker: {
    arrival: t('arrival', 'arrival'),
    departure: t('departure', 'departure'),
  },
  disruptions: {
    disruptionMessageEmptyError: t('disruptionMessageEmptyError', 'disruptionMessageEmptyError'),
    disruptionsElevatorAndEscalatorTitle: t(
      'disruptionsElevatorAndEscalatorTitle',
      'disruptionsElevatorAndEscalatorTitle',
    ),
    elevators: t('elevators', 'elevators'),
    escalators: t('escalators', 'escalators'),
    expectedDuration: t('expectedDuration', 'expectedDuration'),
    expectedDurationFrom: t('expectedDurationFrom', 'expectedDurationFrom'),
    expectedDurationUntil: t('expectedDurationUntil', 'expectedDurationUntil'),
    failedToLoad: t(
      'Er is iets mis gegaan bij het ophalen van de storingen, probeer het later opnieuw',
      'Something went wrong while retrieving the disruptions, try again later',
    ),
    filter: t('filter', 'filter'),
    filtersSelected: t('filtersSelected', 'filtersSelected'),
    lastUpdate: t('Laatste update: ', 'Last update: '),
    noDisruptionCategoriesSelected: t('noDisruptionCategoriesSelected', 'noDisruptionCategoriesSelected'),
    noDisruptions: t('noDisruptions', 'noDisruptions'),
    noDisruptionsText: t('noDisruptionsText', 'noDisruptionsText'),
    noFilteredDisruptions: t('noFilteredDisruptions', 'noFilteredDisruptions'),
    Planned: t('Planned', 'Planned'),
    plannedAndUnexpectedTitle: t('plannedAndUnexpectedTitle', 'plannedAndUnexpectedTitle'),
    redirectsTitle: t('redirectsTitle', 'redirectsTitle'),
    removeFilters: t('removeFilters', 'removeFilters'),
    searchPlaceHolder: t('searchPlaceHolder', 'searchPlaceHolder'),
    title: t('title', 'title'),
    titleFuture: t('Toekomstig', 'Future'),
    titleNow: t('Nu', 'Now'),
    Unexpected: t('Unexpected', 'Unexpected'),
    categories: {
      Planned: t('Planned', 'Planned'),
      Unexpected: t('Unexpected', 'Unexpected'),
    },
    details: {
      description: t('description', 'description'),
      expired: t('expired', 'expired'),
      lastUpdate: t('lastUpdate', 'lastUpdate'),
      title: t('title', 'title'),
    },
    exit: {
      plural: t('plural', 'plural'),
      singular: t('singular', 'singular'),
    },
    filters: {
      applyFilters: t('applyFilters', 'applyFilters'),
      bus: t('bus', 'bus'),
      elevator: t('elevator', 'elevator'),
      escalator: t('escalator', 'escalator'),
      facilities: t('facilities', 'facilities'),
      ferry: t('ferry', 'ferry'),
      filter: t('filter', 'filter'),
      filterButton: t('filterButton', 'filterButton'),
      filtersSelected: t('filtersSelected', 'filtersSelected'),
      metro: t('metro', 'metro'),
      title: t('title', 'title'),
      train: t('train', 'train'),
      tram: t('tram', 'tram'),
      transportTypes: t('transportTypes', 'transportTypes'),
      typesOfDisruptions: t('typesOfDisruptions', 'typesOfDisruptions'),
      unknown: t('unknown', 'unknown'),
    },
    report: {
      button: t('button', 'button'),
      description: t('description', 'description'),
      title: t('title', 'title'),
      whatsApp: {
        error: t('error', 'error'),
        initialText: t('initialText', 'initialText'),
      },
    },
  },
  eventPage: {
    dateFilterCategoryTitle: t('dateFilterCategoryTitle', 'dateFilterCategoryTitle'),
    noLocationsForFilters: t('noLocationsForFilters', 'noLocationsForFilters'),
  },
  firstLastMile: {
    firstMile: {
      ally: t('ally', 'ally'),
      text: t('text', 'text'),
    },
    lastMile: {
      ally: t('ally', 'ally'),
      text: t('text', 'text'),
    },
  },
  journey: {
    arrivalLocation: t('arrivalLocation', 'arrivalLocation'),
    cancelled: t('cancelled', 'cancelled'),
    departureLocation: t('departureLocation', 'departureLocation'),
    detailsHeaderTitle: t('detailsHeaderTitle', 'detailsHeaderTitle'),
    disclaimerJourneyDetails: t('disclaimerJourneyDetails', 'disclaimerJourneyDetails'),
    detailsError: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
    fares: {
      tripPrice: t('tripPrice', 'tripPrice'),
      tripPriceDescription: t('tripPriceDescription', 'tripPriceDescription'),
      buyTicketsButton: {
        text: t('text', 'text'),
      },
      classType: {
        first: t('first', 'first'),
        second: t('second', 'second'),
      },
      ovChipBalance: {
        balance: t('balance', 'balance'),
        checkBalance: t('checkBalance', 'checkBalance'),
      },
      showDetailsCollapsable: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
        text: t('text', 'text'),
      },
      tariff: {
        full: t('full', 'full'),
        reduced: t('reduced', 'reduced'),
        unknown: t('unknown', 'unknown'),
      },
    },
    ferryCta: {
      after: {
        description: t('description', 'description'),
        title: t('title', 'title'),
      },
      before: {
        description: t('description', 'description'),
        title: t('title', 'title'),
      },
    },
    journeyRouteHeader: {
      refreshButton: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
      swapButton: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
    },
    multiTicketing: {
      caption: t('caption', 'caption'),
      title: t('Koop direct je ticket voor {{venue}}', 'Buy your ticket immediately for {{venue}}'),
    },
    nextOpportunity: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      cta: t('cta', 'cta'),
      text: t(
        'Volgende reismogelijkheid vanaf **{{departureName}}** vertrekt om **{{departureTime}}**',
        'The next travel possibility from **{{departureName}}** departs at **{{departureTime}}**',
      ),
    },
    options: {
      calendar: t('calendar', 'calendar'),
      calendarPermissionBlocked: t('calendarPermissionBlocked', 'calendarPermissionBlocked'),
      calenderPermissionsDenied: t('calenderPermissionsDenied', 'calenderPermissionsDenied'),
      currentLocationReplacement: t('currentLocationReplacement', 'currentLocationReplacement'),
      guide: t('Je kunt je opgeslagen reisadviezen vinden onder ', 'You can find your saved travel advices under '),
      includesMaas: t(
        'Reisadviezen met deelvervoer kunnen helaas niet worden opgeslagen.',
        'Travel advices including shared transport can unfortunately not be saved.',
      ),
      notReplannable: t('notReplannable', 'notReplannable'),
      refresh: t('refresh', 'refresh'),
      save: t('save', 'save'),
      saved: t('saved', 'saved'),
      screenLocation: t('Meer > Mijn reizen', 'More > My trips'),
      share: t('share', 'share'),
      unsaved: t('unsaved', 'unsaved'),
      button: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
    },
    ovPayCTA: {
      button: t('button', 'button'),
      heading: t('heading', 'heading'),
      link: t('link', 'link'),
      text: t('text', 'text'),
    },
    replanWithPickup: {
      available: {
        plural: t(
          '{{count}} beschikbaar bij verhuurlocaties in de buurt',
          '{{count}} available at nearby rental locations',
        ),
        singular: t(
          '{{count}} beschikbaar bij verhuurlocatie in de buurt',
          '{{count}} available at nearby rental location',
        ),
      },
      error: {
        genericError: {
          message: t('message', 'message'),
          secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
        },
        networkError: {
          message: t('message', 'message'),
          secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
        },
      },
    },
  },
  journeyAdviceLocationType: {
    Address: t('Address', 'Address'),
    LatLong: t('LatLong', 'LatLong'),
    Place: t('Place', 'Place'),
    Poi: t('Poi', 'Poi'),
    Postcode: t('Postcode', 'Postcode'),
    Station: t('Station', 'Station'),
    Stop: t('Stop', 'Stop'),
    Street: t('Street', 'Street'),
  },
  journeyLeg: {
    cancelled: t('cancelled', 'cancelled'),
    detailsHeaderTitle: t('detailsHeaderTitle', 'detailsHeaderTitle'),
    notFound: t('notFound', 'notFound'),
    legAction: {
      ParkVehicle: t('ParkVehicle', 'ParkVehicle'),
      RentVehicle: t('RentVehicle', 'RentVehicle'),
      RetrieveVehicle: t('RetrieveVehicle', 'RetrieveVehicle'),
      ReturnVehicle: t('ReturnVehicle', 'ReturnVehicle'),
    },
  },
  journeyList: {
    alternative: t('alternative', 'alternative'),
    cancelled: t('cancelled', 'cancelled'),
    headerTitle: t('headerTitle', 'headerTitle'),
    noEarlierResults: t(
      'Kon eerdere reizen niet vinden, probeer een andere datum',
      'Could not find earlier journeys, please try another date',
    ),
    noLaterResults: t(
      'Kon latere reizen niet vinden, probeer een andere datum',
      'Could not find later journeys, please try another date',
    ),
    showMoreNetworkError: t(
      'Er is een netwerkfout opgetreden. Controleer uw verbinding en probeer het opnieuw',
      'A network error has occurred, please check your connection and try again',
    ),
    earlierResultsBtn: {
      allyLabel: t('allyLabel', 'allyLabel'),
      text: t('text', 'text'),
    },
    errors: {
      CurrentLocationUnavailable: t(
        'Uw huidige locatiegegevens zijn niet beschikbaar.',
        'Your current location information is unavailable.',
      ),
      default: t('Deze reis plannen is momenteel niet mogelijk', 'Planning this trip is not possible at the moment'),
      IdenticalFromAndTo: t(
        'Uw vertrek- en aankomstlocatie zijn identiek',
        'Your departure and arrival locations are identical',
      ),
      IdenticalFromAndVia: t(
        'Uw vertrek- en tussenstoplocaties zijn identiek',
        'Your departure and stopover locations are identical',
      ),
      IdenticalViaAndTo: t(
        'Uw tussenstop- en aankomstlocatie zijn identiek',
        'Your stopover and arrival locations are identical',
      ),
      InvalidDatetime: t(
        'De datum ligt te ver in het verleden of in de toekomst',
        'The date is too far in the past or future',
      ),
      NetworkError: t(
        'Er is een netwerkfout opgetreden, controleer je internetverbinding',
        'A network error has occurred, please check your internet connection',
      ),
      NoJourneysFound: t('Er zijn geen reizen gevonden', 'No journeys were found'),
      NoJourneysFoundVelunoOnly: t('NoJourneysFoundVelunoOnly', 'NoJourneysFoundVelunoOnly'),
      NoJourneysPossible: t('Er zijn geen reizen gevonden', 'No journeys were found'),
      NoLinesFound: t('Er zijn geen regels gevonden', 'No lines were found'),
      NoLocationsFound: t('Er zijn geen ritten gevonden', 'No journeys were found'),
      NoRentalLocationsAtArrival: t(
        'Geen huurlocaties gevonden bij aankomst',
        'No rental locations found at the arrival',
      ),
      NoRentalLocationsAtDeparture: t(
        'Geen huurlocaties gevonden nabij het vertrek',
        'No rental locations found near the departure',
      ),
      NoStopsFound: t('Er zijn geen haltes gevonden', 'No stops were found'),
      NoStopsNearArrival: t(
        'Kan geen reizen vinden naar haltes in de buurt van de aankomstlocatie',
        'Could not find journeys to stops in the vicinity of the arrival location',
      ),
      NoStopsNearDeparture: t(
        'Kan geen reizen vinden die vertrekken vanaf haltes in de buurt van de vertreklocatie',
        'Could not find journeys departing from stops in the vicinity of the departure location',
      ),
      NoVisitsFound: t('Er zijn geen bezoeken gevonden', 'No visits were found'),
      ReturnNotAllowed: t(
        'Het plannen van deze reis is momenteel niet mogelijk',
        'Planning this trip is not possible at the moment',
      ),
      tryAgain: t('Probeer het opnieuw', 'Please try again'),
      Unknown: t('Er is een onbekende fout opgetreden', 'An unknown error has occurred'),
      WithinWalkingDistance: t('U bevindt zich op loopafstand', 'You are within walking distance'),
    },
    laterResultsBtn: {
      allyLabel: t('allyLabel', 'allyLabel'),
      text: t('text', 'text'),
    },
  },
  modals: {
    firstLastMile: {
      defaultSavingNotForPublicTransports: t(
        'defaultSavingNotForPublicTransports',
        'defaultSavingNotForPublicTransports',
      ),
      saveFirstLastMileAsDefault: t('saveFirstLastMileAsDefault', 'saveFirstLastMileAsDefault'),
      maasFirstMileAvailability: {
        none: t('Geen verhuurlocaties beschikbaar', 'No rental locations available'),
        plurality: {
          plural: t('verhuurlocaties beschikbaar', 'rental locations available'),
          singular: t('verhuurlocatie beschikbaar', 'rental location available'),
        },
      },
    },
    locationPicker: {
      addFavorite: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
      currentLocation: {
        status: {
          declined: {
            accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
            text: t('Niet beschikbaar, open locatieinstellingen', 'Not available, open location settings'),
          },
          pending: {
            accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
            text: t('In afwachting', 'Pending'),
          },
        },
      },
      editFavorite: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
      headings: {
        favoriteLocations: t('favoriteLocations', 'favoriteLocations'),
        recentLocations: t('recentLocations', 'recentLocations'),
        suggestions: t('suggestions', 'suggestions'),
      },
      searchField: {
        from: {
          placeholder: t('placeholder', 'placeholder'),
        },
        generic: {
          placeholder: t('placeholder', 'placeholder'),
        },
        to: {
          placeholder: t('placeholder', 'placeholder'),
        },
        via: {
          placeholder: t('placeholder', 'placeholder'),
        },
      },
      searchLocationsError: {
        networkError: {
          message: t('message', 'message'),
          secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
        },
        noLocationsFound: {
          message: t('message', 'message'),
          secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
        },
      },
    },
    maasPickupLocationPicker: {
      accept: t('Selecteer deze {{vehicle}}', 'Select this {{vehicle}}'),
    },
    serviceNotification: {
      appStore: t('appStore', 'appStore'),
      playStore: t('playStore', 'playStore'),
    },
  },
  openDisruptionsPressable: {
    accessibilityLabel: t(
      'Open storingen, momenteel zijn er {{amountOfDisruptions}} verstoringen.',
      'Open disruptions, currently there are {{amountOfDisruptions}} disruptions.',
    ),
    accessibilityLabelShort: t('accessibilityLabelShort', 'accessibilityLabelShort'),
    text: t('text', 'text'),
  },
  openPlanJourneyOptionsButton: {
    text: t('text', 'text'),
  },
  options: {
    accessibleJourney: t('accessibleJourney', 'accessibleJourney'),
    accessibleJourneyInfo: t('accessibleJourneyInfo', 'accessibleJourneyInfo'),
    Bus: t('Bus', 'Bus'),
    Elevator: t('Elevator', 'Elevator'),
    Escalator: t('Escalator', 'Escalator'),
    extraTransferTime: t('extraTransferTime', 'extraTransferTime'),
    extraTransferTimeInfo: t('extraTransferTimeInfo', 'extraTransferTimeInfo'),
    extraTransferTimeInfoV3: t('extraTransferTimeInfoV3', 'extraTransferTimeInfoV3'),
    Ferry: t('Ferry', 'Ferry'),
    lessWalking: t('lessWalking', 'lessWalking'),
    lessWalkingInfo: t('lessWalkingInfo', 'lessWalkingInfo'),
    maxTravelTimeHeader: t('maxTravelTimeHeader', 'maxTravelTimeHeader'),
    maxTravelTimeInfo: t('maxTravelTimeInfo', 'maxTravelTimeInfo'),
    Metro: t('Metro', 'Metro'),
    noTransportModes: t('Er moet minimaal 1 vervoersmiddel gekozen worden', 'At least one transport must be selected'),
    onlyVelunoTransport: t('onlyVelunoTransport', 'onlyVelunoTransport'),
    preferences: t('preferences', 'preferences'),
    PrivateBicycle: t('PrivateBicycle', 'PrivateBicycle'),
    PrivateElectricBicycle: t('PrivateElectricBicycle', 'PrivateElectricBicycle'),
    PrivateMoped: t('PrivateMoped', 'PrivateMoped'),
    PublicBicycle: t('PublicBicycle', 'PublicBicycle'),
    PublicElectricBicycle: t('PublicElectricBicycle', 'PublicElectricBicycle'),
    PublicMoped: t('PublicMoped', 'PublicMoped'),
    PublicTaxi: t('PublicTaxi', 'PublicTaxi'),
    saveAsStandard: t('saveAsStandard', 'saveAsStandard'),
    speedHeader: t('speedHeader', 'speedHeader'),
    speedInfo: t('speedInfo', 'speedInfo'),
    title: t('title', 'title'),
    Train: t('Train', 'Train'),
    Tram: t('Tram', 'Tram'),
    transportModes: t('transportModes', 'transportModes'),
    Unknown: t('Unknown', 'Unknown'),
    viaLocation: t('viaLocation', 'viaLocation'),
    clearViaLocation: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
    collapsible: {
      isClosed: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
      isOpen: {
        accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
      },
    },
    maxTravelTime: {
      biking: t('biking', 'biking'),
      ebiking: t('ebiking', 'ebiking'),
      moped: t('moped', 'moped'),
      walking: t('walking', 'walking'),
    },
    speed: {
      biking: t('biking', 'biking'),
      ebiking: t('ebiking', 'ebiking'),
      moped: t('moped', 'moped'),
      walking: t('walking', 'walking'),
    },
    unit: {
      minutes: t('min', 'min'),
      speed: t('km/u', 'km/h'),
    },
  },
  planJourneyButton: {
    text: t('text', 'text'),
  },
  plannerOptions: {
    end: t('end', 'end'),
    start: t('start', 'start'),
  },
  platform: {
    regular: t('regular', 'regular'),
    train: t('train', 'train'),
  },
  routePickerLocation: {
    placeholder: t('placeholder', 'placeholder'),
    warning: t('warning', 'warning'),
  },
  stop: {
    plural: t('plural', 'plural'),
    singular: t('singular', 'singular'),
  },
  stopover: {
    plural: t('plural', 'plural'),
    singular: t('singular', 'singular'),
  },
  swapDirectionsButton: {
    accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
  },
  transportLocationType: {
    BusStation: t('BusStation', 'BusStation'),
    BusStop: t('BusStop', 'BusStop'),
    FerryPort: t('FerryPort', 'FerryPort'),
    MetroBusStation: t('MetroBusStation', 'MetroBusStation'),
    MetroBusStop: t('MetroBusStop', 'MetroBusStop'),
    MetroStation: t('MetroStation', 'MetroStation'),
    MetroTramStation: t('MetroTramStation', 'MetroTramStation'),
    MetroTramStop: t('MetroTramStop', 'MetroTramStop'),
    TrainStation: t('TrainStation', 'TrainStation'),
    TramBusStation: t('TramBusStation', 'TramBusStation'),
    TramBusStop: t('TramBusStop', 'TramBusStop'),
    TramStation: t('TramStation', 'TramStation'),
    TramStop: t('TramStop', 'TramStop'),
  },
  widgets: {
    drag: t('drag', 'drag'),
    button: {
      add: t('add', 'add'),
      edit: t('edit', 'edit'),
    },
    ferry: {
      changeDeparture: t('changeDeparture', 'changeDeparture'),
      changeLine: t('changeLine', 'changeLine'),
      departsIn: t('departsIn', 'departsIn'),
      departure: t('departure', 'departure'),
      line: t('line', 'line'),
      noDepartureSelected: t('noDepartureSelected', 'noDepartureSelected'),
      select: t('select', 'select'),
      selectDeparture: t('selectDeparture', 'selectDeparture'),
      selectDifferent: t('selectDifferent', 'selectDifferent'),
      selectOther: t('selectOther', 'selectOther'),
      title: t('title', 'title'),
    },
    goToWidgetSettings: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
    halte: {
      buttonText: t('buttonText', 'buttonText'),
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      title: t('title', 'title'),
    },
    nearbyStops: {
      title: t('title', 'title'),
    },
    route: {
      buttonText: t('buttonText', 'buttonText'),
      cancelled: t('cancelled', 'cancelled'),
      message: t('message', 'message'),
      title: t('title', 'title'),
    },
    saldochecker: {
      balance: t('balance', 'balance'),
      buttonText: t('buttonText', 'buttonText'),
      lastUpdated: t('Bijgewerkt tot: ', 'Last updated: '),
      ovChipkaart: t('ovChipkaart', 'ovChipkaart'),
      title: t('title', 'title'),
      badCardError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      networkError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      noCardLinkedError: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
    },
  },
};
