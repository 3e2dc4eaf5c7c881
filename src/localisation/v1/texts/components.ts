/*
 * Builds one nested object of interface texts, in which the leaves written here are calls to `t`
 * with the Dutch text first and the English text second. Larger groups such as `emv` and `tickets`
 * are imported and placed in the tree under their own names, so a reader reaches them by the same
 * kind of path as the inline groups. Two kinds of insertion are mixed. `${outside...}` is filled
 * in once, when the module loads, while tokens such as `{lineName}`, `{0}` and `[VENUE]` stay in
 * the text as plain characters for the code that displays it to replace.
 */
import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';
import { emv } from './components/emv';
import { emvOnboarding } from './components/emvOnboarding';
import { loginModal } from './components/loginModal';
import { map } from './components/map';
import { planner } from './components/planner';
import { plannerOptions } from './components/plannerOptions';
import { stopwise } from './components/stopwise';
import { tickets } from './components/tickets';

export const components = {
  actioncode: {
    actionbutton: t('Actiecode toevoegen', 'Add promotion code'),
    actionbuttonmore: t('Nog een actiecode toevoegen', 'Add another promotion code'),
    confirmbutton: t('Toevoegen', 'Add'),
    header: t('Actiecode', 'Promotion code'),
  },
  apiTest: {
    btn: {
      text: t('Test', 'Test'),
    },
  },
  CarouselReservationTicket: {
    ticketType: t('Soort ticket', 'Ticket type'),
    validTill: {
      date: t('Geldig op', 'Valid on'),
      period: t('Geldig tot en met', 'Valid until'),
      timeslots: t('Tijdvak', 'Time slot'),
    },
  },
  datePicker: {
    arrival: t('Aankomst', 'Arrival'),
    departure: t('Vertrek', 'Departure'),
    nowBtn: t('Nu', 'Now'),
    pickBtn: t('Kies', 'Select'),
    todayBtn: t('Vandaag', 'Today'),
  },
  departures: {
    linePicker: {
      failedToFetchJourneys: t(
        `Het ophalen van de ritten is niet gelukt. Bekijk de [dienstregeling](${outside.timetable.nl}/{lineName} "Dienstregeling lijn {lineName}").`,
        `We could not load the trips. Have a look at the [timetable](${outside.timetable.en}/{lineName} "Timetable of line {lineName}").`,
      ),
      noJourneys: t(
        `Lijn **{lineName}** rijdt het komende uur niet. Bekijk de [dienstregeling](${outside.timetable.nl}/{lineName} "Dienstregeling lijn {lineName}").`,
        `Line **{lineName}** does not run in the next hour. Have a look at the [timetable](${outside.timetable.en}/{lineName} "Timetable of line {lineName}").`,
      ),
    },
  },
  disruptions: {
    filterModal: {
      all: t('Alles', 'All'),
      disruptionCategories: t('Soort storing', 'Type of disruption'),
      filterDescription: t('Kies welke storingen je wilt zien.', 'Choose which disruptions you want to see.'),
      filterTitle: t('Filteropties', 'Filter options'),
      filterTransport: {
        description: t(
          'Kies het vervoer waarvan je storingen wilt zien.',
          'Choose the transport whose disruptions you want to see.',
        ),
        title: t('Vervoersmiddelen', 'Means of transport'),
      },
      transportModes: t('Vervoersmiddelen', 'Means of transport'),
    },
    reportDisruption: {
      description: t(
        'Doet een lift of roltrap van Veluno het niet? Laat het ons weten, dan gaan we ermee aan de slag.',
        'Is a Veluno elevator or escalator out of service? Let us know and we will look into it.',
      ),
      mail: {
        body: t(
          'Welke lift of roltrap doet het niet, en op welk station?',
          'Which elevator or escalator is out of service, and at which station?',
        ),
        subject: t('Melding: lift of roltrap buiten dienst', 'Report: elevator or escalator out of service'),
      },
      reportButton: t('Storing melden', 'Report a disruption'),
      title: t('Lift of roltrap kapot?', 'Elevator or escalator broken?'),
      whatsApp: {
        error: t(
          'We kunnen WhatsApp niet openen. Meld de storing via de klantenservice.',
          'We cannot open WhatsApp. Please report the disruption to customer service.',
        ),
        initialText: t(
          'Ik wil een lift of roltrap melden die het niet doet:',
          'I would like to report an elevator or escalator that is out of service:',
        ),
      },
    },
  },
  DisruptionsElevatorAndEscalatorView: {
    exit: t('Uitgang', 'Exit'),
    lines: t('Lijnen', 'Lines'),
    station: t('Station', 'Station'),
    type: {
      elevator: t('Lift', 'Elevator'),
      escalator: t('Roltrap', 'Escalator'),
    },
  },
  emv,
  emvBanner: {
    step1: {
      continue: t('Vertel me meer', 'Tell me more'),
      markdown: t(
        '### Reis met je betaalpas\nIn- en uitchecken kan ook met je **betaalpas**, telefoon of smartwatch.',
        '### Travel with your payment card\nYou can also check in and out with your **payment card**, phone or smartwatch.',
      ),
    },
    step2: {
      advantage1: t('Geen ticket of OV-chipkaart nodig', 'No ticket or OV-chipkaart needed'),
      advantage2: t('Nooit meer saldo opladen', 'Never top up your balance again'),
      advantage3: t('Al je reizen op een rij in de app', 'All your trips listed in the app'),
      gettingStarted: t('Aan de slag', 'Get started'),
      markdown: t(
        "### Zo werkt het\nHoud bij het in- en uitchecken dezelfde pas voor de lezer. Het werkt in **alle bussen, trams en metro's van Veluno**.",
        '### How it works\nHold the same card in front of the reader when you check in and out. It works on **all Veluno buses, trams and metros**.',
      ),
      understood: t('Ik begrijp het', 'I understand'),
    },
  },
  emvOnboarding,
  eventLocation: {
    noLocationsForFilters: t('Geen locaties gevonden. Pas je filters aan.', 'No locations found. Try other filters.'),
  },
  floorPlans: {
    download: {
      a11y: t('Plattegrond downloaden', 'Download floor plan'),
    },
    loadError: t(
      'De plattegrond kan niet worden geopend. Probeer het later opnieuw.',
      'The floor plan could not be opened. Please try again later.',
    ),
    noFloorPlans: t('Er zijn geen plattegronden gevonden', 'No floor plans were found'),
  },
  form: {
    currency: {
      placeholder: t('10000', '10000'),
    },
  },
  forms: {
    selecteddates: {
      edit: t('Selecteer datum', 'Select date'),
    },
  },
  journeyDetails: {
    journeyMultiTicket: {
      disclaimerCMLinkText: t(outside.reseller.name, outside.reseller.name),
      disclaimerCMPrompt: t('Dit product wordt aangeboden door:', 'This product is offered by:'),
      hasActiveTicketsButton: t('Bekijk tickets', 'View tickets'),
      hasActiveTicketsText: t('Je hebt hier al tickets voor gekocht.', 'You have already bought tickets for this.'),
      hasShoppingCartTicketsButton: t('Winkelwagen', 'Shopping cart'),
      hasShoppingCartTicketsText: t(
        'Je hebt hier al tickets voor gereserveerd. Ga naar je winkelwagen om af te rekenen.',
        'You have already reserved tickets for this. Go to your shopping cart to pay.',
      ),
    },
    legAction: {
      parkVehicle: t('Parkeer je voertuig', 'Park your vehicle'),
      pickUpVehicle: t('Haal je voertuig op', 'Pick up your vehicle'),
      rentVehicle: t('Huur een voertuig', 'Rent a vehicle'),
      returnVehicle: t('Lever je voertuig in', 'Return your vehicle'),
    },
    maasLastMile: {
      genericError: t(
        'Er ging iets mis bij het ophalen van het deelvervoer.',
        'Something went wrong while loading shared mobility.',
      ),
    },
    maasLastMileAvailability: t('beschikbaar', 'available'),
    maasLastMileAvailabilityPlurality: {
      plural: t('verhuurlocaties in de buurt', 'rental locations nearby'),
      singular: t('verhuurlocatie in de buurt', 'rental location nearby'),
    },
    navigateButton: t('Navigeren', 'Navigate'),
    nextOpportunity: t(
      'Volgende reismogelijkheid vanaf **{departureName}** vertrekt om **{departureTime}**',
      'The next travel possibility from **{departureName}** departs at **{departureTime}**',
    ),
    planNextOpportunity: t('Plan deze reis', 'Plan this journey'),
  },
  JourneyMultiTicket: {
    alternativeTimeSlotText: t('Er is nog plek in een ander tijdvak.', 'There is room in another time slot.'),
    alternativeTimeText: {
      date: t('Kies een andere datum', 'Choose another date'),
      period: t('Kies een andere periode', 'Choose another period'),
      timeslots: t('Kies een ander tijdvak', 'Choose another time slot'),
    },
    buyTickets: t('Koop tickets voor [VENUE]', 'Buy tickets for [VENUE]'),
    date: t('Datum', 'Date'),
    explanation: {
      date: t('Je ticket is geldig op de gekozen dag.', 'Your ticket is valid on the day you choose.'),
      period: t('Je ticket is de hele periode één keer geldig.', 'Your ticket is valid once during the whole period.'),
      timeslots: t('Kom binnen het gekozen tijdvak.', 'Please arrive within the time slot you choose.'),
    },
    infoText: t('Koop je toegangsticket meteen bij je reis.', 'Buy your entrance ticket together with your journey.'),
    timeslot: t('Tijdvak', 'Time slot'),
    toExternalWebsite: t('Naar [WEBSITE]', 'Go to [WEBSITE]'),
  },
  locationFinder: {
    arrival: t('Waar ga je heen?', 'Where are you going?'),
    currentLocation: {
      text: t('Huidige locatie', 'Current location'),
    },
    departure: t('Waar vertrek je?', 'Where do you start?'),
    error: t(
      'Er ging iets mis bij het zoeken. Probeer het opnieuw.',
      'Something went wrong while searching. Please try again.',
    ),
    favoriteLocations: t('Favoriete locaties', 'Favorite locations'),
    genericPlaceholder: t('Zoek een halte, adres of plek', 'Search for a stop, address or place'),
    noResults: t('Niets gevonden', 'Nothing found'),
    recentLocations: t('Recente locaties', 'Recent locations'),
    showFavoriteOptions: t('Toon favorieten', 'Show favorites'),
    suggestedLocations: t('Suggesties', 'Suggestions'),
    via: t('Via welke plek reis je?', 'Which place do you travel via?'),
  },
  locationItem: {
    addFavorite: t('Toevoegen aan favorieten', 'Add to favorites'),
    removeFavorite: t('Verwijderen uit favorieten', 'Remove from favorites'),
  },
  loginModal,
  map,
  multiTicketing: {
    disclaimer: {
      header: t(outside.reseller.name, outside.reseller.name),
      markdown: t(
        `**De uitjes in Kubbel, de Veluno-app, bieden we aan samen met ${outside.reseller.name}.**

&nbsp;

### Bellen

[${outside.reseller.phone}](${outside.reseller.phoneLink})

_Op werkdagen van 9:00 tot 17:00. Je betaalt je gebruikelijke belkosten._

&nbsp;

### E-mailen

[${outside.reseller.email}](mailto:${outside.reseller.email})

&nbsp;

### WhatsApp

Stuur een bericht naar ${outside.reseller.whatsApp}.

&nbsp;

### Algemene voorwaarden

Een dagticket kun je na aankoop niet terugbrengen. Een bestelling die je met iDEAL of creditcard hebt betaald, kun je niet annuleren. Lees alle [voorwaarden](${outside.reseller.terms}).

&nbsp;

### Bedrijfsgegevens

${outside.reseller.address}

${outside.reseller.registration}`,
        `**The days out in Kubbel, the Veluno app, are offered together with ${outside.reseller.name}.**

&nbsp;

### Phone

[${outside.reseller.phone}](${outside.reseller.phoneLink})

_On working days from 9:00 to 17:00. You pay your usual call charges._

&nbsp;

### E-mail

[${outside.reseller.email}](mailto:${outside.reseller.email})

&nbsp;

### WhatsApp

Send a message to ${outside.reseller.whatsApp}.

&nbsp;

### General terms

A day ticket cannot be returned after purchase. An order paid by iDEAL or credit card cannot be canceled. Read all [terms](${outside.reseller.terms}).

&nbsp;

### Company details

${outside.reseller.address}

${outside.reseller.registration}`,
      ),
    },
    venueListModal: {
      header: t('Dagje uit', 'Day out'),
      openModalButtonText: t('Bekijk alle uitjes', 'View all attractions'),
      searchPlaceholder: t('Zoek een uitje', 'Search for an attraction'),
      searchPrompt: t('Waar wil je heen?', 'Where would you like to go?'),
    },
  },
  openMijnVelunoPrompt: {
    message: t(
      'Wil je de pagina van MijnVeluno webshop in je browser openen?',
      'Do you want to open the MyVeluno webshop in your browser?',
    ),
    title: t('Open MijnVeluno webshop', 'Open MyVeluno webshop'),
  },
  optins: {
    privacytext: t(
      `Lees meer over hoe we met je gegevens omgaan in onze [privacyverklaring](${outside.privacyPage.nl}).`,
      `Read more about how we handle your data in our [privacy statement](${outside.privacyPage.en}).`,
    ),
  },
  planner,
  plannerOptions,
  reservations: {
    reservationStatuses: {
      expired: t('Verlopen', 'Expired'),
      pending: t('In behandeling', 'Pending'),
      reserved: t('Gereserveerd', 'Reserved'),
      success: t('Betaald', 'Paid'),
    },
  },
  ReservationSmallTicket: {
    totalTickets: t('Aantal tickets', 'Number of tickets'),
    validFor: t('Geldig op', 'Valid on'),
  },
  ReservationSummarizedTicket: {
    barcodeNumbers: t('Barcodenummers', 'Barcode numbers'),
    reservationNumber: t('Reserveringsnummer', 'Reservation number'),
    ticketDetails: t('Gegevens van je ticket', '\nTicket details'),
  },
  routes: {
    whereFrom: t('Waar vertrek je?', 'Where do you start?'),
    whereTo: t('Waar ga je heen?', 'Where are you going?'),
  },
  serviceNotification: {
    open: {
      store: {
        appStore: t('Open de App Store', 'Open the App Store'),
        playStore: t('Open de Play Store', 'Open the Play Store'),
      },
    },
  },
  shoppingCart: {
    addTicketLabel: t('Eén ticket erbij', 'Add one ticket'),
    closeButtonLabel: t('Winkelwagen sluiten', 'Close shopping cart'),
    free: t('Gratis', 'Free'),
    header: t('Winkelwagen', 'Shopping cart'),
    largeCloseButton: t('Verder winkelen', 'Continue shopping'),
    numberOfTickets: t('Aantal tickets', 'Number of tickets'),
    pay: t('Betalen', 'Pay'),
    paycontinue: t('Verder naar betalen', 'Continue to payment'),
    removeTicketLabel: t('Eén ticket eraf', 'Remove one ticket'),
    title: t('Winkelwagen', 'Shopping cart'),
    total: t('Totaal', 'Total'),
  },
  shoppingCartIcon: {
    emptyCartAllyLabel: t('Winkelwagen - Leeg', 'Shopping cart - Empty'),
    filledCartAllyLabel: t('Winkelwagen - {0} artikelen', 'Shopping cart - {0} items'),
    filledCartOneItemAllyLabel: t('Winkelwagen - {0} artikel', 'Shopping cart - {0} item'),
  },
  ShoppingCartItemMultiTicket: {
    payBefore: t('Betaal vóór', 'Pay before'),
    subTotal: t('Subtotaal', 'Subtotal'),
    untilDate: t('tot en met', 'until'),
  },
  stopwise,
  termsConditions: {
    acceptBtn: t('Akkoord', 'Accept'),
    continueBtn: t('Ga verder', 'Continue'),
    emailOptional: {
      description: t(
        'Vul je e-mailadres in, dan sturen we je de bevestiging van je bestelling.',
        'Enter your e-mail address and we will send you a confirmation of your order.',
      ),
      paymentBtn: t('Naar betalen', 'Go to payment'),
      signup: t('Stuur mij ook aanbiedingen', 'Send me offers as well'),
      title: t('Wil je een bevestiging per e-mail?', 'Would you like a confirmation by e-mail?'),
    },
    emailPlaceHolder: t('naam@example.com', 'name@example.com'),
    emailRequired: {
      description: t(
        'Voor deze bestelling hebben we je e-mailadres nodig.',
        'We need your e-mail address for this order.',
      ),
      paymentBtn: t('Naar betalen', 'Go to payment'),
      title: t('Vul je e-mailadres in', 'Enter your e-mail address\n'),
    },
    title: t('Voorwaarden', 'Terms and conditions'),
  },
  tickets,
  timeTable: {
    journeyStops: {
      error: t('De haltes van deze rit kunnen niet worden geladen.', 'The stops of this trip could not be loaded.'),
      showPreviousText: t('Toon vorige haltes', 'Show previous stops'),
    },
  },
  travelLeg: {
    endpoint: t('Eindbestemming', 'Final destination'),
    from: t('Van', 'From'),
    inDirection: t('Richting', 'To'),
    journeyPrice: t('Reisprijs', 'Fare'),
    journeyPriceInfo: t(
      'Dit is de prijs van je hele reis.\nMet korting of een abonnement betaal je misschien minder.',
      'This is the price of your whole journey.\nWith a discount or subscription you may pay less.',
    ),
    journeyPriceMaas: t('Zonder de kosten van deelvervoer', 'Excluding the cost of shared mobility'),
    platform: t('Perron', 'Platform'),
    platformTrain: t('Spoor', 'Platform'),
  },
  weather: {
    degreesLabel: t('°C', '°C'),
    local: t('Lokaal', 'Local'),
  },
  weatherModal: {
    now: t('Nu', 'Now'),
    overXHour: t('Over {0} uur', 'In {0} hours'),
    title: t('Weersverwachting', 'Weather forecast'),
    weather: {
      chance: t('Kans', 'Chance'),
      chanceLong: t('Kans op regen', 'Chance of rain'),
      feelTemperature: t('Voelt als', 'Feels like'),
      feelTemperatureLong: t('Gevoelstemperatuur', 'Feels-like temperature'),
      icon: t('Weer', 'Weather'),
      iconLong: t('Weertype', 'Type of weather'),
      openBuienradar: t('Open de regenradar', 'Open the rain radar'),
      precipitation: t('Neerslag', 'Rain'),
      temperature: t('Temp.', 'Temp.'),
      temperatureLong: t('Temperatuur', 'Temperature'),
      wind: t('Wind', 'Wind'),
      windLong: t('Windkracht {0}', 'Wind force {0}'),
    },
  },
};
