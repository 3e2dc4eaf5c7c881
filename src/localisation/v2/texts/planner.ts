import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const planner = {
  dashboard: {
    activeTicketButton: {
      expiresIn: t('Je ticket verloopt over: ', 'Your ticket expires in: '),
      openTicket: t('Open direct je ticket', 'Open your active ticket'),
    },
  },
  dateTimePicker: {
    arrival: t('Aankomsttijd', 'Arrival'),
    departure: t('Vertrektijd', 'Departure'),
    title: t('Kies datum en tijd', 'Choose date and time'),
  },
  disruptions: {
    disruptionMessageEmptyError: t(
      'De vervoerder heeft geen informatie verstrekt over de verstoring.',
      'The operator did not provide information about the disruption.',
    ),
    disruptionsElevatorAndEscalatorTitle: t('Liften en roltrappen', 'Elevators and escalators'),
    elevators: t('Liften', 'Elevators'),
    escalators: t('Roltrappen', 'Escalators'),
    expectedDuration: t('Verwachte duur', 'Expected duration'),
    expectedDurationFrom: t('Vanaf', 'From'),
    expectedDurationUntil: t('Verwachte duur tot', 'Expected duration until'),
    failedToLoad: t(
      'Er is iets mis gegaan bij het ophalen van de storingen, probeer het later opnieuw',
      'Something went wrong while retrieving the disruptions, try again later',
    ),
    failedToLoadConveyances: t(
      'Of liften en roltrappen werken, is nu niet bekend.',
      'Whether elevators and escalators work is not known right now.',
    ),
    filter: t('filter', 'filter'),
    filtersSelected: t('geselecteerd', 'selected'),
    lastUpdate: t('Laatste update: ', 'Last update: '),
    noDisruptionCategoriesSelected: t(
      "Je hebt alle soorten verstoringen uitgezet. Selecteer 'Wis filters' om alle verstoringen weer te zien, of selecteer 'Filteren' om te kiezen welke soorten verstoringen je wil zien.",
      "You've turned off all disruption types. Select 'Clear filters' to see all disruptions again, or select 'Filter' to choose which types of disruptions you want to see.",
    ),
    noDisruptions: t('Geen meldingen', 'No disruptions'),
    noDisruptionsText: t('Geen verstoringen op dit moment', 'No disruptions at this moment'),
    noFilteredDisruptions: t(
      'Geen meldingen (in combinatie met jouw ingestelde filters)',
      'No disruptions (in combination with your chosen filters)',
    ),
    Planned: t('Geplande werkzaamheden en omleidingen', 'Planned work and diversions'),
    plannedAndUnexpectedTitle: t(
      'Verstoringen OV/Geplande werkzaamheden en omleidingen',
      'Disruptions public transport / Planned work and diversions',
    ),
    redirectsTitle: t('Omleidingen', 'Diversions'),
    removeFilters: t('Wis filters', 'Clear filters'),
    searchPlaceHolder: t('Zoek op lijn of halte', 'Search by line or stop'),
    title: t('Storingen', 'Disruptions'),
    titleFuture: t('Toekomstig', 'Future'),
    titleNow: t('Nu', 'Now'),
    Unexpected: t('Verstoringen OV', 'Disruptions public transport'),
    categories: {
      Planned: t('Gepland', 'Planned'),
      Unexpected: t('Onverwacht', 'Unexpected'),
    },
    details: {
      description: t('Toelichting', 'Description'),
      expired: t('Deze storing is vervallen.', 'This disruption has expired'),
      lastUpdate: t('Laatste update', 'Last update'),
      title: t('Storing details', 'Disruption details'),
    },
    exit: {
      plural: t('Uitgangen', 'Exits'),
      singular: t('Uitgang', 'Exit'),
    },
    filters: {
      applyFilters: t('Filters toepassen', 'Apply filters'),
      bus: t('Bus', 'Bus'),
      elevator: t('Lift', 'Elevator'),
      escalator: t('Roltrap', 'Escalator'),
      facilities: t('Faciliteiten', 'Facilities'),
      ferry: t('Veer', 'Ferry'),
      filter: t('filter', 'filter'),
      filterButton: t('Filteren', 'Filter'),
      filtersSelected: t('geselecteerd', 'selected'),
      metro: t('Metro', 'Metro'),
      title: t('Filteropties', 'Filter options'),
      train: t('Trein', 'Train'),
      tram: t('Tram', 'Tram'),
      transportTypes: t('Vervoersmiddelen', 'Transport types'),
      typesOfDisruptions: t('Soorten storingen', 'Types of disruptions'),
      unknown: t('Onbekend', 'Unknown'),
    },
    report: {
      button: t('Meld een storing', 'Report a malfunction'),
      description: t(
        'Dan horen we graag van je. Je kunt een defecte lift of roltrap melden bij Veluno.',
        'Then we would like to hear from you. You can report a defective elevator or escalator to Veluno.',
      ),
      title: t('Defecte lift of roltrap opgemerkt?', 'Faulty elevator or escalator detected?'),
      whatsApp: {
        error: t(
          'Helaas kunnen we je WhatsApp-applicatie niet openen. Neem contact op met de klantenservice om de lift- of roltrapstoring te melden.',
          'Unfortunately we cannot open your WhatsApp application. Contact customer service to report the disruption of the elevator or escalator.',
        ),
        initialText: t('Melding lift- of roltrapstoring', 'Notification of elevator or escalator disruption'),
      },
    },
  },
  eventPage: {
    dateFilterCategoryTitle: t('Datum', 'Date'),
    noLocationsForFilters: t(
      'Geen locaties gevonden bij de geselecteerde filters.',
      'Could not find locations for the selected filters.',
    ),
  },
  firstLastMile: {
    firstMile: {
      ally: t(
        'Kies je vervoer voor de eerste stap in je reis',
        'Pick your mode of transport for the first leg of your journey',
      ),
      text: t('Start', 'Start'),
    },
    lastMile: {
      ally: t(
        'Kies je vervoer voor de laatste stap in je reis',
        'Pick your mode of transport for the last leg of your journey',
      ),
      text: t('Einde', 'End'),
    },
  },
  journey: {
    arrivalLocation: t('Eindpunt', 'Destination'),
    cancelled: t('Dit reisadvies is komen te vervallen', 'This journey has been cancelled'),
    departureLocation: t('Beginpunt', 'Origin'),
    detailsHeaderTitle: t('Reisdetails', 'Travel details'),
    disclaimerJourneyDetails: t(
      'LET OP: dit reisadvies komt van 9292. Veluno is daarom niet verantwoordelijk voor de inhoud van dit bericht.',
      'NOTE: this travel advice is produced by 9292, Veluno is therefore not responsible for the content of this message.',
    ),
    detailsError: {
      message: t('Kon reisdetails niet ophalen.', 'Could not retrieve travel details.'),
      secondaryMessage: t('Probeer het later opnieuw.', 'Please try again later.'),
    },
    fares: {
      tripPrice: t('De prijs van de reis', 'Cost of this trip'),
      tripPriceDescription: t('Saldo vol tarief met OVpay of OV-chipkaart', 'Full price, using OVpay or OV-chipkaart'),
      buyTicketsButton: {
        text: t('Ticket kopen voor deze reis', 'Buy ticket for this journey'),
      },
      classType: {
        first: t('Eerste klas', 'First class'),
        second: t('Tweede klas', 'Second class'),
      },
      ovChipBalance: {
        balance: t('Saldo', 'Balance'),
        checkBalance: t('Bekijk OV-chipkaart saldo', 'Check your OV-chipkaart balance'),
      },
      showDetailsCollapsable: {
        accessibilityLabel: t('Klap prijsdetails uit', 'Expand cost details'),
        text: t('Bekijk prijsdetails', 'Open cost details'),
      },
      tariff: {
        full: t('vol tarief', 'full price'),
        reduced: t('korting', 'reduced price'),
        unknown: t('Geen prijsinformatie beschikbaar', 'No cost information available'),
      },
    },
    ferryCta: {
      after: {
        description: t('Bekijk hem meteen op je dashboard.', 'Have a look at it on your dashboard.'),
        title: t('De widget is toegevoegd aan je dashboard!', 'The widget has been added to your dashboard!'),
      },
      before: {
        description: t(
          'Zet de widget op je dashboard en zie tot op de seconde wanneer je pont vertrekt. ',
          'Add the widget to your dashboard and see to the second when your ferry leaves. ',
        ),
        title: t('Nieuw: Aftelklok voor de veerponten!', 'New: Countdown clock for the ferries!'),
      },
    },
    journeyRouteHeader: {
      refreshButton: {
        accessibilityLabel: t('Ververs', 'Refresh'),
      },
      swapButton: {
        accessibilityLabel: t('Wissel richting', 'Swap direction'),
      },
    },
    multiTicketing: {
      caption: t(
        'Sla de rij over en koop je tickets voordelig bij Veluno!',
        'Skip the line and buy your tickets cheaply at Veluno!',
      ),
      title: t('Koop direct je ticket voor {{venue}}', 'Buy your ticket immediately for {{venue}}'),
    },
    nextOpportunity: {
      accessibilityLabel: t('Selecteer om deze nu te plannen', 'Select to plan this journey'),
      cta: t('Plan', 'Plan'),
      text: t(
        'Volgende reismogelijkheid vanaf **{{departureName}}** vertrekt om **{{departureTime}}**',
        'The next travel possibility from **{{departureName}}** departs at **{{departureTime}}**',
      ),
    },
    options: {
      calendar: t('Zet op kalender', 'Save to calendar'),
      copied: t('Het reisadvies staat op je klembord', 'The travel advice has been copied to your clipboard'),
      calendarPermissionBlocked: t(
        'De app mag je kalender niet gebruiken. Geef toestemming in de instellingen van je telefoon.',
        "The app is not allowed to use your calendar. You can allow it in your phone's settings.",
      ),
      calenderPermissionsDenied: t(
        'Zonder toestemming voor je kalender kunnen we je reis er niet in zetten.',
        'Without access to your calendar we cannot add your journey to it.',
      ),
      currentLocationReplacement: t(
        'Huidige locatie op het moment van opslaan',
        'Current location at the time of saving',
      ),
      guide: t('Je kunt je opgeslagen reisadviezen vinden onder ', 'You can find your saved travel advices under '),
      includesMaas: t(
        'Reisadviezen met deelvervoer kunnen helaas niet worden opgeslagen.',
        'Travel advices including shared transport can unfortunately not be saved.',
      ),
      notReplannable: t(
        'Dit reisadvies kan helaas niet automatisch vernieuwd worden, plan de reis opnieuw voor updates.',
        'This travel advice cannot be automatically refreshed unfortunately, plan the journey again to get updated information.',
      ),
      refresh: t('Vernieuwen', 'Refresh'),
      save: t('Sla reisadvies op', 'Save travel advice'),
      saved: t('Reisadvies opgeslagen', 'Travel advice saved'),
      screenLocation: t('Meer > Mijn reizen', 'More > My trips'),
      share: t('Deel reisadvies', 'Share'),
      unsaved: t('Reisadvies niet meer opgeslagen', 'Travel advice no longer saved'),
      button: {
        accessibilityLabel: t('Open actiemenu voor dit reisadvies', 'Open action menu for this travel advice'),
      },
    },
    ovPayCTA: {
      button: t('Zo werkt OVpay', 'This is how OVpay works'),
      heading: t('In- en uitchecken met je betaalpas', 'Check in with your payment card'),
      link: t(outside.bankCardTravel.nl, outside.bankCardTravel.en),
      text: t(
        'Houd bij het in- en uitchecken je betaalpas, creditcard of telefoon voor de kaartlezer. Je hebt geen saldo of ticket nodig: de kosten van je reis worden achteraf afgeschreven.',
        'Hold your debit card, credit card or phone against the card reader when you check in and out. No balance or ticket needed: the cost of your journey is charged afterwards.',
      ),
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
          message: t(
            'Er is iets misgegaan bij het herplannen van de reis met je gekozen voertuig',
            'Could not replan the journey with your chosen vehicle',
          ),
          secondaryMessage: t(
            'Probeer het opnieuw of kies een ander voertuig',
            'Please try again, or pick another vehicle',
          ),
        },
        networkError: {
          message: t(
            'Door een netwerkfout kon de reis niet hergepland worden met je gekozen voertuig',
            'Could not replan the journey with your chosen vehicle due to a network error',
          ),
          secondaryMessage: t('Controleer je internetverbinding', 'Please check your internet connection'),
        },
      },
    },
  },
  journeyAdviceLocationType: {
    Address: t('adres', 'address'),
    LatLong: t('locatie', 'location'),
    Place: t('plaats', 'place'),
    Poi: t('centraal punt', 'central point'),
    Postcode: t('postcode', 'zip code'),
    Station: t('station', 'station'),
    Stop: t('halte', 'stop'),
    Street: t('straat', 'street'),
  },
  journeyLeg: {
    cancelled: t('Deze reisetappe is komen te vervallen', 'This leg has been canceled'),
    detailsHeaderTitle: t('Details reisetappe', 'Journey leg details'),
    position: t('Reisetappe', 'Journey leg'),
    notFound: t('Kon de details van de reisetappe niet vinden', 'Could not find the details of the journey leg'),
    legAction: {
      ParkVehicle: t('Stallen voertuig', 'Park vehicle'),
      RentVehicle: t('Huren voertuig', 'Rent vehicle'),
      RetrieveVehicle: t('Ophalen voertuig', 'Retrieve vehicle'),
      ReturnVehicle: t('Inleveren voertuig', 'Return vehicle'),
    },
  },
  journeyList: {
    alternative: t('Dit is een alternatief reisadvies', 'This is an alternative travel advice'),
    cancelled: t('Dit reisadvies is komen te vervallen', 'This travel advice has been cancelled'),
    headerTitle: t('Reisadviezen', 'Travel advices'),
    noEarlierResults: t(
      'Kon eerdere reizen niet vinden, probeer een andere datum',
      'Could not find earlier journeys, please try another date',
    ),
    noLaterResults: t(
      'Kon latere reizen niet vinden, probeer een andere datum',
      'Could not find later journeys, please try another date',
    ),
    showMoreNetworkError: t(
      'Er is een netwerkfout opgetreden. Controleer je verbinding en probeer het opnieuw',
      'A network error has occurred, please check your connection and try again',
    ),
    earlierResultsBtn: {
      allyLabel: t('Toon eerdere reisopties', 'Show earlier travel options'),
      text: t('Eerder', 'Earlier'),
    },
    errors: {
      CurrentLocationUnavailable: t(
        'Je huidige locatiegegevens zijn niet beschikbaar.',
        'Your current location information is unavailable.',
      ),
      default: t('Deze reis plannen is momenteel niet mogelijk', 'Planning this trip is not possible at the moment'),
      IdenticalFromAndTo: t(
        'Je vertrek- en aankomstlocatie zijn identiek',
        'Your departure and arrival locations are identical',
      ),
      IdenticalFromAndVia: t(
        'Je vertrek- en tussenstoplocaties zijn identiek',
        'Your departure and stopover locations are identical',
      ),
      IdenticalViaAndTo: t(
        'Je tussenstop- en aankomstlocatie zijn identiek',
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
      NoJourneysFoundVelunoOnly: t(
        'Er zijn geen ritten gevonden met alleen Veluno-vervoer',
        'No journeys were found with only Veluno transport',
      ),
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
      WithinWalkingDistance: t('Je bent op loopafstand', 'You are within walking distance'),
    },
    laterResultsBtn: {
      allyLabel: t('Toon latere reisopties', 'Show later travel options'),
      text: t('Later', 'Later'),
    },
  },
  modals: {
    firstLastMile: {
      defaultSavingNotForPublicTransports: t(
        'Voor de start kan deelvervoer geen standaardkeuze zijn',
        'Shared transport cannot be saved',
      ),
      noPosition: t(
        'Je locatie is niet bekend, dus we kunnen geen deelvervoer in de buurt zoeken.',
        "Your location is not known, so we can't look for shared transport nearby.",
      ),
      saveFirstLastMileAsDefault: t('Sla op als standaardkeuze', 'Save as default'),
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
        accessibilityLabel: t('Voeg toe als favoriet', 'Add as favorite'),
      },
      currentLocation: {
        status: {
          declined: {
            accessibilityLabel: t(
              'Locatie niet beschikbaar, open locatie-instellingen',
              'Location not available, open location settings',
            ),
            text: t('Niet beschikbaar, open locatie-instellingen', 'Not available, open location settings'),
          },
          pending: {
            accessibilityLabel: t('Huidige locatie is in afwachting', 'Current location is pending'),
            text: t('In afwachting', 'Pending'),
          },
        },
      },
      editFavorite: {
        accessibilityLabel: t('Bewerk of verwijder favoriet', 'Edit or remove favorite'),
      },
      headings: {
        favoriteLocations: t('Favorieten', 'Favorites'),
        recentLocations: t('Recente locaties', 'Recent locations'),
        suggestions: t('Suggesties', 'Suggestions'),
      },
      searchField: {
        from: {
          placeholder: t('Zoek vertreklocatie', 'Find departure location'),
        },
        generic: {
          placeholder: t('Zoek locatie', 'Find location'),
        },
        to: {
          placeholder: t('Zoek aankomstlocatie', 'Find arrival location'),
        },
        via: {
          placeholder: t('Zoek tussenstop', 'Find stopover location'),
        },
      },
      searchLocationsError: {
        networkError: {
          message: t('Geen locaties gevonden door een netwerkfout.', 'No locations found due to a network error.'),
          secondaryMessage: t('Controleer je internetverbinding.', 'Please check your internet connection.'),
        },
        noLocationsFound: {
          message: t('Geen locaties gevonden.', 'No locations found.'),
          secondaryMessage: t('Probeer een andere naam.', 'Try another name.'),
        },
      },
    },
    maasPickupLocationPicker: {
      accept: t('Selecteer deze {{vehicle}}', 'Select this {{vehicle}}'),
    },
    serviceNotification: {
      appStore: t('Open de App Store', 'Open the App Store'),
      playStore: t('Open de Play Store', 'Open the Play Store'),
    },
  },
  openDisruptionsPressable: {
    accessibilityLabel: t(
      'Open storingen, momenteel zijn er {{amountOfDisruptions}} verstoringen.',
      'Open disruptions, currently there are {{amountOfDisruptions}} disruptions.',
    ),
    accessibilityLabelOfOne: t(
      'Open storingen, momenteel is er 1 verstoring.',
      'Open disruptions, currently there is 1 disruption.',
    ),
    accessibilityLabelShort: t('Open storingen', 'Open disruptions'),
    text: t('Storingen', 'Disruptions'),
  },
  openPlanJourneyOptionsButton: {
    text: t('Opties', 'Options'),
  },
  options: {
    accessibleJourney: t('Toegankelijke reis', 'Accessible journey'),
    accessibleJourneyInfo: t(
      'We tonen alleen reisadviezen met toegankelijke voertuigen en toegankelijke haltes.',
      'When planning your journey, we only display travel advice with accessible transports and accessible stops.',
    ),
    Bus: t('Bus', 'Bus'),
    Elevator: t('Lift', 'Elevator'),
    Escalator: t('Roltrap', 'Escalator'),
    extraTransferTime: t('Extra overstaptijd', 'Extra transfer time'),
    extraTransferTimeInfo: t(
      'Zet aan om 5 minuten extra overstaptijd te krijgen.',
      'Enable to get 5 extra minutes for each transfer.',
    ),
    extraTransferTimeInfoV3: t(
      'Kies hoeveel extra overstaptijd je in je reis wilt.',
      'Set extra transfer time that will be added to your journey.',
    ),
    Ferry: t('Veer', 'Ferry'),
    lessWalking: t('Minder lopen', 'Less walking'),
    lessWalkingInfo: t(
      'Zet aan voor reisadviezen waarbij je minder ver hoeft te lopen.',
      'Enable to receive travel advice with a reduced walking distance.',
    ),
    maxTravelTimeHeader: t('Maximale reistijd', 'Maximum travel time'),
    maxTravelTimeInfo: t(
      'Stel in hoelang je hooguit onderweg wilt zijn in de eerste en laatste etappe van je reis.',
      'Select to set the maximum travel time of the first and last leg of a journey.',
    ),
    Metro: t('Metro', 'Metro'),
    noTransportModes: t('Er moet minimaal 1 vervoersmiddel gekozen worden', 'At least one transport must be selected'),
    onlyVelunoTransport: t('Gebruik alleen Veluno lijnen', 'Only use Veluno transport'),
    preferences: t('Voorkeuren', 'Preferences'),
    PrivateBicycle: t('Fiets', 'Bicycle'),
    PrivateElectricBicycle: t('Elektrische fiets', 'Electric bicycle'),
    PrivateMoped: t('Scooter', 'Scooter'),
    PublicBicycle: t('Huurfiets', 'Rental bicycle'),
    PublicElectricBicycle: t('Elektrische huurfiets', 'Rental electric bicycle'),
    PublicMoped: t('Huurscooter', 'Rental scooter'),
    PublicTaxi: t('Taxi', 'Taxi'),
    saveAsStandard: t('Sla keuzes op als standaard', 'Save as default'),
    speedHeader: t('Snelheid lopen en rijden', 'Walking and driving speed'),
    speedInfo: t(
      'Stel in hoe snel je loopt of rijdt in de eerste en laatste etappe van je reis.',
      'Select to set the travel speed for the first and last leg of the journey.',
    ),
    title: t('Reisopties', 'Journey options'),
    Train: t('Trein', 'Train'),
    Tram: t('Tram', 'Tram'),
    transportModes: t('Vervoersmiddelen', 'Transports'),
    Unknown: t('Onbekend', 'Unknown'),
    viaLocation: t('Tussenstop', 'Stopover'),
    clearViaLocation: {
      accessibilityLabel: t('Wis tussenstop', 'Clear via location'),
    },
    collapsible: {
      isClosed: {
        accessibilityLabel: t('Open onderdeel', 'Open section'),
      },
      isOpen: {
        accessibilityLabel: t('Sluit onderdeel', 'Close section'),
      },
    },
    maxTravelTime: {
      biking: t('Maximale tijd met de fiets', 'Maximum time with bicycle'),
      ebiking: t('Maximale tijd met de elektrische fiets', 'Maximum time with electric bicycle'),
      moped: t('Maximale tijd met de scooter', 'Maximum time with scooter'),
      walking: t('Maximale looptijd', 'Maximum walking time'),
    },
    speed: {
      biking: t('Snelheid met de fiets', 'Speed with bicycle'),
      ebiking: t('Snelheid met de elektrische fiets', 'Speed with electric bicycle'),
      moped: t('Snelheid met de scooter', 'Speed with scooter'),
      walking: t('Loopsnelheid', 'Walking speed'),
    },
    unit: {
      minutes: t('min', 'min'),
      speed: t('km/u', 'km/h'),
    },
  },
  planJourneyButton: {
    text: t('Plan je reis', 'Plan your trip'),
  },
  plannerOptions: {
    end: t('Einde', 'End'),
    start: t('Start', 'Start'),
  },
  changes: {
    none: t('geen overstappen', 'no changes'),
    singular: t('overstap', 'change'),
    plural: t('overstappen', 'changes'),
  },
  platform: {
    changed: t('gewijzigd', 'changed'),
    regular: t('Platform', 'Platform'),
    train: t('Perron', 'Platform'),
  },
  routePickerLocation: {
    missing: {
      from: t('Waar vertrek je?', 'Where do you leave from?'),
      to: t('Waar wil je naartoe?', 'Where do you want to go?'),
    },
    placeholder: t('Adres, straat, station', 'Address, street, station'),
    warning: t('Vul de reisgegevens in om je reis te plannen', 'Enter the travel information to plan your journey'),
  },
  stop: {
    plural: t('haltes', 'stops'),
    singular: t('halte', 'stop'),
  },
  stopover: {
    plural: t('tussenstops', 'stopovers'),
    singular: t('tussenstop', 'stopover'),
  },
  swapDirectionsButton: {
    accessibilityLabel: t('Wissel vertrek- en aankomstlocatie', 'Switch departure and arrival locations'),
  },
  transportLocationType: {
    BusStation: t('Busstation', 'Bus station'),
    BusStop: t('Bushalte', 'Bus stop'),
    FerryPort: t('Veerhaven', 'Ferry port'),
    MetroBusStation: t('Metro/busstation', 'Metro/bus station'),
    MetroBusStop: t('Metro/bushalte', 'Metro/bus stop'),
    MetroStation: t('Metrostation', 'Metro station'),
    MetroTramStation: t('Metro/tramstation', 'Metro/tram station'),
    MetroTramStop: t('Metro/tramhalte', 'Metro/tram stop'),
    TrainStation: t('Treinstation', 'Train station'),
    TramBusStation: t('Tram/busstation', 'Tram/bus station'),
    TramBusStop: t('Tram/bushalte', 'Tram/bus stop'),
    TramStation: t('Tramstation', 'Tram station'),
    TramStop: t('Tramhalte', 'Tram stop'),
  },
  widgets: {
    drag: t('Versleep widget om volgorde te veranderen', 'Drag widget to change order'),
    button: {
      add: t('Widgets toevoegen', 'Add widgets'),
      edit: t('Widgets bewerken', 'Edit widgets'),
    },
    ferry: {
      changeDeparture: t('Vertrekpunt wijzigen', 'Change departure point'),
      changeLine: t('Lijn wijzigen', 'Change line'),
      departsIn: t('Vertrekt over', 'Departs in'),
      departure: t('Vertrekpunt', 'Departure point'),
      line: t('Lijn', 'Line'),
      noDepartureSelected: t('Je hebt nog geen vertrekpunt geselecteerd', "You haven't selected a departure point yet"),
      select: t('Selecteer een lijn of vertrekpunt', 'Select a line or departure point'),
      selectDeparture: t('Selecteer vertrekpunt', 'Select departure point'),
      selectDifferent: t('Selecteer ander vertrekpunt', 'Select different departure point'),
      selectOther: t('Selecteer een andere veerpont', 'Select another ferry'),
      title: t('Veerponten', 'Ferries'),
    },
    goToWidgetSettings: {
      accessibilityLabel: t('Bewerk deze widget', 'Edit this widget'),
    },
    halte: {
      buttonText: t('Ga naar vertrektijden', 'Go to departures'),
      message: t('Je hebt nog geen favoriete haltes', "You don't have favorite stops yet"),
      secondaryMessage: t(
        'Ga naar vertrektijden, kies een halte en maak hem favoriet door op het hartje te klikken!',
        'Go to departures, choose a stop and set it as a favorite by clicking on the heart icon.',
      ),
      title: t('Favoriete haltes', 'Favorite stops'),
    },
    nearbyStops: {
      title: t('Haltes in de buurt', 'Stops nearby'),
    },
    route: {
      buttonText: t('Kies route', 'Select route'),
      cancelled: t('Geannuleerd', 'Cancelled'),
      message: t('Je hebt nog geen favoriete routes', "You don't have any favorite routes yet"),
      title: t('Favoriete routes', 'Favorite routes'),
    },
    saldochecker: {
      balance: t('Jouw saldo', 'Your balance'),
      buttonText: t('OV-chipkaart koppelen', 'Link OV-chipkaart'),
      lastUpdated: t('Bijgewerkt tot: ', 'Last updated: '),
      ovChipkaart: t('OV-chipkaart', 'OV-chipkaart'),
      title: t('Saldochecker', 'Balance checker'),
      badCardError: {
        message: t('Er zijn geen gegevens gevonden', 'No information was found'),
        secondaryMessage: t(
          'Controleer of je OV-chipkaartnummer goed is ingevuld.',
          'Check if your OV-chipkaart number was entered correctly.',
        ),
      },
      networkError: {
        message: t('Je saldo kon niet worden opgehaald.', 'Your balance could not be retrieved.'),
        secondaryMessage: t('Controleer je internetinstellingen.', 'Check your network settings.'),
      },
      noCardLinkedError: {
        message: t('Je hebt nog geen OV-chipkaart gekoppeld', "You don't have an OV-chipkaart linked"),
        secondaryMessage: t('Koppel je kaart om hier je saldo te zien.', 'Link your card to see your balance here.'),
      },
    },
  },
};
