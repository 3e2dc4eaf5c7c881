import { t } from '@/localisation/textPair';
import { customerSupport } from './screens/customerSupport';
import { departures } from './screens/departures';
import { disruptions } from './screens/disruptions';
import { emv } from './screens/emv';
import { map } from './screens/map';
import { menu } from './screens/menu';
import { mijnVeluno } from './screens/mijnVeluno';
import { multiTicketingModal } from './screens/multiTicketingModal';
import { pingel } from './screens/pingel';
import { planner } from './screens/planner';
import { stopwiseSettings } from './screens/stopwiseSettings';
import { swipe } from './screens/swipe';
import { travelAdvices } from './screens/travelAdvices';

export const screens = {
  chipCards: {
    title: t('Title', 'Title'),
  },
  configureMenu: {
    addItem: t('Add item', 'Add item'),
    description: t('Description', 'Description'),
    myMenu: t('My menu', 'My menu'),
    noAddPlaceholder: t('No add placeholder', 'No add placeholder'),
  },
  customerSupport,
  dashboard: {
    addMoreWidgetsBtn: t('Add more widgets btn', 'Add more widgets btn'),
    addWidgetBtn: t('Add widget btn', 'Add widget btn'),
    favorites: t('Favorites', 'Favorites'),
    greetings: {
      afternoon: t('Afternoon', 'Afternoon'),
      evening: t('Evening', 'Evening'),
      morning: t('Morning', 'Morning'),
      night: t('Night', 'Night'),
    },
    noWidgets: t('No widgets', 'No widgets'),
    searchTo: t('Search to', 'Search to'),
    swipe: t('Swipe', 'Swipe'),
    title: t('Title', 'Title'),
    whereTo: t('Where to', 'Where to'),
  },
  debug: {
    copyToClipboardBtn: {
      text: t('Text', 'Text'),
    },
    title: t('Title', 'Title'),
  },
  departures,
  disruptions,
  emv,
  eventLocation: {
    couldNotLoadEventPage: t(
      'Het ophalen van de evenementpagina is niet gelukt. Probeer je het later opnieuw?',
      'Could not load the event page, please try again later.',
    ),
  },
  favoriteLocations: {
    addFavorite: t('Add favorite', 'Add favorite'),
    description: t('Description', 'Description'),
    editFavorite: t('Edit favorite', 'Edit favorite'),
    locationImages: {
      address: t('Address', 'Address'),
      attraction: t('Attraction', 'Attraction'),
      bnb: t('Bnb', 'Bnb'),
      home: t('Home', 'Home'),
      hotel: t('Hotel', 'Hotel'),
      stop: t('Stop', 'Stop'),
      work: t('Work', 'Work'),
    },
    myLocations: t('My locations', 'My locations'),
    name: t('Name', 'Name'),
    pickYourImage: t('Pick your image', 'Pick your image'),
    placeholderName: t('Placeholder name', 'Placeholder name'),
    title: t('Title', 'Title'),
  },
  locationRequired: {
    prompt: t('Prompt', 'Prompt'),
    steps: {
      openAppSettings: t('Open app settings', 'Open app settings'),
      openAppSettingsBtn: {
        a11yLabel: t('A11y label', 'A11y label'),
        text: t('Text', 'Text'),
      },
      openLocationSettings: t('Open location settings', 'Open location settings'),
      openPermissionSettings: t('Open permission settings', 'Open permission settings'),
      setLocationSettingAndroid: t('Set location setting android', 'Set location setting android'),
      setLocationSettingIOS: t('Set location setting i o s', 'Set location setting i o s'),
    },
    title: t('Title', 'Title'),
  },
  map,
  MarkDownTestScreen: {
    markdownWithImage: t('Markdown with image', 'Markdown with image'),
  },
  menu,
  mijnVeluno,
  multiTicketingModal,
  myRoutes: {
    addRoute: t('Add route', 'Add route'),
    description: t('Description', 'Description'),
    editRoute: t('Edit route', 'Edit route'),
    title: t('Title', 'Title'),
  },
  myWidgets: {
    addWidget: t('Add widget', 'Add widget'),
    description: t('Description', 'Description'),
    noWidgets: t('No widgets', 'No widgets'),
    noWidgetsToAdd: t('No widgets to add', 'No widgets to add'),
    title: t('Title', 'Title'),
  },
  onboarding: {
    arrival: t('Arrival', 'Arrival'),
    back: t('Back', 'Back'),
    departure: t('Departure', 'Departure'),
    next: t('Next', 'Next'),
    skip: t('Skip', 'Skip'),
    startLocation: t('Start location', 'Start location'),
    toApp: t('To app', 'To app'),
    toQuestions: t('To questions', 'To questions'),
  },
  pingel,
  planner,
  plannerJourney: {
    title: t('Title', 'Title'),
  },
  settings: {
    language: t('Language', 'Language'),
    languageSwitcher: {
      alert: {
        message: t('Message', 'Message'),
        title: t('Title', 'Title'),
      },
      languages: {
        en: t('En', 'En'),
        nl: t('Nl', 'Nl'),
      },
    },
    location: t('Location', 'Location'),
    pushnotifications: t('Pushnotifications', 'Pushnotifications'),
    title: t('Title', 'Title'),
  },
  shop: {
    title: t('Title', 'Title'),
  },
  stopwise: {
    title: t('Title', 'Title'),
  },
  stopwiseSettings,
  swipe,
  tickets: {
    carousel: {
      next: t('Next', 'Next'),
      previous: t('Previous', 'Previous'),
    },
    title: t('Title', 'Title'),
  },
  travelAdvices,
};
