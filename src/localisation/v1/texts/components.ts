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
    actionbutton: t('Actionbutton', 'Actionbutton'),
    actionbuttonmore: t('Actionbuttonmore', 'Actionbuttonmore'),
    confirmbutton: t('Confirmbutton', 'Confirmbutton'),
    header: t('Header', 'Header'),
  },
  apiTest: {
    btn: {
      text: t('Text', 'Text'),
    },
  },
  CarouselReservationTicket: {
    ticketType: t('Ticket type', 'Ticket type'),
    validTill: {
      date: t('Date', 'Date'),
      period: t('Period', 'Period'),
      timeslots: t('Timeslots', 'Timeslots'),
    },
  },
  datePicker: {
    arrival: t('Arrival', 'Arrival'),
    departure: t('Departure', 'Departure'),
    nowBtn: t('Now btn', 'Now btn'),
    pickBtn: t('Pick btn', 'Pick btn'),
    todayBtn: t('Today btn', 'Today btn'),
  },
  departures: {
    linePicker: {
      failedToFetchJourneys: t('Failed to fetch journeys', 'Failed to fetch journeys'),
      noJourneys: t('No journeys', 'No journeys'),
    },
  },
  disruptions: {
    filterModal: {
      all: t('All', 'All'),
      disruptionCategories: t('Disruption categories', 'Disruption categories'),
      filterDescription: t('Filter description', 'Filter description'),
      filterTitle: t('Filter title', 'Filter title'),
      filterTransport: {
        description: t('Description', 'Description'),
        title: t('Title', 'Title'),
      },
      transportModes: t('Transport modes', 'Transport modes'),
    },
    reportDisruption: {
      description: t('Description', 'Description'),
      mail: {
        body: t('Body', 'Body'),
        subject: t('Subject', 'Subject'),
      },
      reportButton: t('Report button', 'Report button'),
      title: t('Title', 'Title'),
      whatsApp: {
        error: t('Error', 'Error'),
        initialText: t('Initial text', 'Initial text'),
      },
    },
  },
  DisruptionsElevatorAndEscalatorView: {
    exit: t('Exit', 'Exit'),
    lines: t('Lines', 'Lines'),
    station: t('Station', 'Station'),
    type: {
      elevator: t('Elevator', 'Elevator'),
      escalator: t('Escalator', 'Escalator'),
    },
  },
  emv,
  emvBanner: {
    step1: {
      continue: t('Continue', 'Continue'),
      markdown: t('Markdown', 'Markdown'),
    },
    step2: {
      advantage1: t('Advantage1', 'Advantage1'),
      advantage2: t('Advantage2', 'Advantage2'),
      advantage3: t('Advantage3', 'Advantage3'),
      gettingStarted: t('Getting started', 'Getting started'),
      markdown: t('Markdown', 'Markdown'),
      understood: t('Understood', 'Understood'),
    },
  },
  emvOnboarding,
  eventLocation: {
    noLocationsForFilters: t('No locations for filters', 'No locations for filters'),
  },
  floorPlans: {
    download: {
      a11y: t('A11y', 'A11y'),
    },
    loadError: t('Load error', 'Load error'),
    noFloorPlans: t('No floor plans', 'No floor plans'),
  },
  form: {
    currency: {
      placeholder: t('10000', '10000'),
    },
  },
  forms: {
    selecteddates: {
      edit: t('Edit', 'Edit'),
    },
  },
  journeyDetails: {
    journeyMultiTicket: {
      disclaimerCMLinkText: t('Disclaimer c m link text', 'Disclaimer c m link text'),
      disclaimerCMPrompt: t('Disclaimer c m prompt', 'Disclaimer c m prompt'),
      hasActiveTicketsButton: t('Has active tickets button', 'Has active tickets button'),
      hasActiveTicketsText: t('Has active tickets text', 'Has active tickets text'),
      hasShoppingCartTicketsButton: t('Has shopping cart tickets button', 'Has shopping cart tickets button'),
      hasShoppingCartTicketsText: t('Has shopping cart tickets text', 'Has shopping cart tickets text'),
    },
    legAction: {
      parkVehicle: t('Park vehicle', 'Park vehicle'),
      pickUpVehicle: t('Pick up vehicle', 'Pick up vehicle'),
      rentVehicle: t('Rent vehicle', 'Rent vehicle'),
      returnVehicle: t('Return vehicle', 'Return vehicle'),
    },
    maasLastMile: {
      genericError: t('Generic error', 'Generic error'),
    },
    maasLastMileAvailability: t('Maas last mile availability', 'Maas last mile availability'),
    maasLastMileAvailabilityPlurality: {
      plural: t('Plural', 'Plural'),
      singular: t('Singular', 'Singular'),
    },
    navigateButton: t('Navigate button', 'Navigate button'),
    nextOpportunity: t('Next opportunity', 'Next opportunity'),
    planNextOpportunity: t('Plan next opportunity', 'Plan next opportunity'),
  },
  JourneyMultiTicket: {
    alternativeTimeSlotText: t('Alternative time slot text', 'Alternative time slot text'),
    alternativeTimeText: {
      date: t('Date', 'Date'),
      period: t('Period', 'Period'),
      timeslots: t('Timeslots', 'Timeslots'),
    },
    buyTickets: t('Buy tickets', 'Buy tickets'),
    date: t('Date', 'Date'),
    explanation: {
      date: t('Date', 'Date'),
      period: t('Period', 'Period'),
      timeslots: t('Timeslots', 'Timeslots'),
    },
    infoText: t('Info text', 'Info text'),
    timeslot: t('Timeslot', 'Timeslot'),
    toExternalWebsite: t('To external website', 'To external website'),
  },
  locationFinder: {
    arrival: t('Arrival', 'Arrival'),
    currentLocation: {
      text: t('Huidige locatie', 'Current location'),
    },
    departure: t('Departure', 'Departure'),
    error: t('Error', 'Error'),
    favoriteLocations: t('Favorite locations', 'Favorite locations'),
    genericPlaceholder: t('Generic placeholder', 'Generic placeholder'),
    noResults: t('No results', 'No results'),
    recentLocations: t('Recent locations', 'Recent locations'),
    showFavoriteOptions: t('Show favorite options', 'Show favorite options'),
    suggestedLocations: t('Suggested locations', 'Suggested locations'),
    via: t('Via', 'Via'),
  },
  locationItem: {
    addFavorite: t('Add favorite', 'Add favorite'),
    removeFavorite: t('Remove favorite', 'Remove favorite'),
  },
  loginModal,
  map,
  multiTicketing: {
    disclaimer: {
      header: t('Header', 'Header'),
      markdown: t('Markdown', 'Markdown'),
    },
    venueListModal: {
      header: t('Header', 'Header'),
      openModalButtonText: t('Open modal button text', 'Open modal button text'),
      searchPlaceholder: t('Search placeholder', 'Search placeholder'),
      searchPrompt: t('Search prompt', 'Search prompt'),
    },
  },
  openMijnVelunoPrompt: {
    message: t('Message', 'Message'),
    title: t('Title', 'Title'),
  },
  optins: {
    privacytext: t('Privacytext', 'Privacytext'),
  },
  planner,
  plannerOptions,
  reservations: {
    reservationStatuses: {
      expired: t('Expired', 'Expired'),
      pending: t('Pending', 'Pending'),
      reserved: t('Reserved', 'Reserved'),
      success: t('Success', 'Success'),
    },
  },
  ReservationSmallTicket: {
    totalTickets: t('Total tickets', 'Total tickets'),
    validFor: t('Valid for', 'Valid for'),
  },
  ReservationSummarizedTicket: {
    barcodeNumbers: t('Barcode numbers', 'Barcode numbers'),
    reservationNumber: t('Reservation number', 'Reservation number'),
    ticketDetails: t('Ticket details', 'Ticket details'),
  },
  routes: {
    whereFrom: t('Where from', 'Where from'),
    whereTo: t('Where to', 'Where to'),
  },
  serviceNotification: {
    open: {
      store: {
        appStore: t('App store', 'App store'),
        playStore: t('Play store', 'Play store'),
      },
    },
  },
  shoppingCart: {
    addTicketLabel: t('Add ticket label', 'Add ticket label'),
    closeButtonLabel: t('Close button label', 'Close button label'),
    free: t('Free', 'Free'),
    header: t('Header', 'Header'),
    largeCloseButton: t('Large close button', 'Large close button'),
    numberOfTickets: t('Number of tickets', 'Number of tickets'),
    pay: t('Pay', 'Pay'),
    paycontinue: t('Paycontinue', 'Paycontinue'),
    removeTicketLabel: t('Remove ticket label', 'Remove ticket label'),
    title: t('Title', 'Title'),
    total: t('Total', 'Total'),
  },
  shoppingCartIcon: {
    emptyCartAllyLabel: t('Empty cart ally label', 'Empty cart ally label'),
    filledCartAllyLabel: t('Filled cart ally label', 'Filled cart ally label'),
    filledCartOneItemAllyLabel: t('Filled cart one item ally label', 'Filled cart one item ally label'),
  },
  ShoppingCartItemMultiTicket: {
    payBefore: t('Pay before', 'Pay before'),
    subTotal: t('Sub total', 'Sub total'),
    untilDate: t('Until date', 'Until date'),
  },
  stopwise,
  termsConditions: {
    acceptBtn: t('Accept btn', 'Accept btn'),
    continueBtn: t('Continue btn', 'Continue btn'),
    emailOptional: {
      description: t('Description', 'Description'),
      paymentBtn: t('Payment btn', 'Payment btn'),
      signup: t('Signup', 'Signup'),
      title: t('Title', 'Title'),
    },
    emailPlaceHolder: t('Email place holder', 'Email place holder'),
    emailRequired: {
      description: t('Description', 'Description'),
      paymentBtn: t('Payment btn', 'Payment btn'),
      title: t('Title', 'Title'),
    },
    title: t('Title', 'Title'),
  },
  tickets,
  timeTable: {
    journeyStops: {
      error: t('Error', 'Error'),
      showPreviousText: t('Show previous text', 'Show previous text'),
    },
  },
  travelLeg: {
    endpoint: t('Endpoint', 'Endpoint'),
    from: t('From', 'From'),
    inDirection: t('In direction', 'In direction'),
    journeyPrice: t('Journey price', 'Journey price'),
    journeyPriceInfo: t('Journey price info', 'Journey price info'),
    journeyPriceMaas: t('Journey price maas', 'Journey price maas'),
    platform: t('Platform', 'Platform'),
    platformTrain: t('Platform train', 'Platform train'),
  },
  weather: {
    degreesLabel: t('Degrees label', 'Degrees label'),
    local: t('Local', 'Local'),
  },
  weatherModal: {
    now: t('Now', 'Now'),
    overXHour: t('Over x hour', 'Over x hour'),
    title: t('Title', 'Title'),
    weather: {
      chance: t('Chance', 'Chance'),
      chanceLong: t('Chance long', 'Chance long'),
      feelTemperature: t('Feel temperature', 'Feel temperature'),
      feelTemperatureLong: t('Feel temperature long', 'Feel temperature long'),
      icon: t('Icon', 'Icon'),
      iconLong: t('Icon long', 'Icon long'),
      openBuienradar: t('Open buienradar', 'Open buienradar'),
      precipitation: t('Precipitation', 'Precipitation'),
      temperature: t('Temperature', 'Temperature'),
      temperatureLong: t('Temperature long', 'Temperature long'),
      wind: t('Wind', 'Wind'),
      windLong: t('Wind long', 'Wind long'),
    },
  },
};
