import { outside } from '@/localisation/outsideValues';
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
    title: t('OV-chipkaart', 'OV-chipkaart'),
  },
  configureMenu: {
    addItem: t('Tabblad toevoegen', 'Add tab'),
    description: t(
      'Kies welke tabbladen onder in beeld staan.',
      'Choose which tabs you see at the bottom of the screen.',
    ),
    myMenu: t('Mijn menu', 'My menu'),
    noAddPlaceholder: t('Alle tabbladen staan al in je menu.', 'All tabs are in your menu already.'),
  },
  customerSupport,
  dashboard: {
    addMoreWidgetsBtn: t('Meer widgets toevoegen', 'Add more widgets'),
    addWidgetBtn: t('Widget toevoegen', 'Add widget'),
    favorites: t('Favorieten', 'Favorites'),
    greetings: {
      afternoon: t('Goedemiddag', 'Good afternoon'),
      evening: t('Goedenavond', 'Good evening'),
      morning: t('Goedemorgen', 'Good morning'),
      night: t('Goedenacht', 'Good night'),
    },
    noWidgets: t('Je startscherm is nog leeg. Voeg een widget toe.', 'Your home screen is still empty. Add a widget.'),
    searchTo: t('Waar ga je heen?', 'Where are you going?'),
    swipe: t('Sleep je route', 'Swipe your route'),
    title: t('Start', 'Home'),
    whereTo: t('Waarheen?', 'Where to?'),
  },
  debug: {
    copyToClipboardBtn: {
      text: t('Kopieer naar klembord', 'Copy to clipboard'),
    },
    title: t('Debug', 'Debug'),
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
    addFavorite: t('Favoriet toevoegen', 'Add favorite'),
    description: t(
      'Sla plekken op waar je vaak komt, dan plan je er met één tik een reis heen.',
      'Save the places you often go to and plan a journey there with one tap.',
    ),
    editFavorite: t('Favoriet wijzigen', 'Edit favorite'),
    locationImages: {
      address: t('Adres', 'Address'),
      attraction: t('Uitje', 'Attraction'),
      bnb: t('B&B', 'B&B'),
      home: t('Thuis', 'Home'),
      hotel: t('Hotel', 'Hotel'),
      stop: t('Halte', 'Stop'),
      work: t('Werk', 'Work'),
    },
    myLocations: t('Mijn locaties', 'My locations'),
    name: t('Naam', 'Name'),
    pickYourImage: t('Kies een plaatje', 'Choose a picture'),
    placeholderName: t('Geef je favoriet een naam', 'Give your favorite a name'),
    title: t('Favoriete locaties', 'Favorite locations'),
  },
  locationRequired: {
    prompt: t(
      'Voor deze functie hebben we je locatie nodig. Zo zet je die aan:',
      'We need your location for this feature. This is how you turn it on:',
    ),
    steps: {
      openAppSettings: t('Open de app-instellingen', 'Open the app settings'),
      openAppSettingsBtn: {
        a11yLabel: t('Open de app-instellingen', 'Open app settings'),
        text: t('App-instellingen', 'App settings'),
      },
      openLocationSettings: t("Kies 'Locatie'", "Select 'Location'"),
      openPermissionSettings: t("Kies 'Machtigingen'", "Select 'Permissions'"),
      setLocationSettingAndroid: t(
        "Kies 'Alleen toestaan tijdens gebruik van de app'",
        "Select 'Allow only while using the app'",
      ),
      setLocationSettingIOS: t("Kies 'Bij gebruik van app'", "Select 'While Using the App'"),
    },
    title: t('Locatie vereist', 'Location required'),
  },
  map,
  MarkDownTestScreen: {
    markdownWithImage: t(
      `![drukte evenemententerrein](${outside.eventGroundsPicture})`,
      `![drukte evenemententerrein](${outside.eventGroundsPicture})`,
    ),
  },
  menu,
  mijnVeluno,
  multiTicketingModal,
  myRoutes: {
    addRoute: t('Route toevoegen', 'Add route'),
    description: t(
      'Sla routes op die je vaak reist, dan plan je ze met één tik.',
      'Save the routes you travel often and plan them with one tap.',
    ),
    editRoute: t('Route wijzigen', 'Edit route'),
    title: t('Mijn routes', 'My routes'),
  },
  myWidgets: {
    addWidget: t('Widget toevoegen', 'Add widget'),
    description: t('Kies wat je op je startscherm ziet.', 'Choose what you see on your home screen.'),
    noWidgets: t('Je hebt nog geen widgets.', 'You have no widgets yet.'),
    noWidgetsToAdd: t('Alle widgets staan al op je startscherm.', 'All widgets are on your home screen already.'),
    title: t('Mijn widgets', 'My widgets'),
  },
  onboarding: {
    arrival: t('Aankomst', 'Arrival'),
    back: t('Terug', 'Back'),
    departure: t('Vertrek', 'Departure'),
    next: t('Volgende', 'Next'),
    skip: t('Overslaan', 'Skip'),
    startLocation: t('Beginpunt', 'Starting point'),
    toApp: t('Naar de app', 'Go to the app'),
    toQuestions: t('Naar de vragen', 'Go to the questions'),
  },
  pingel,
  planner,
  plannerJourney: {
    title: t('Je reis', 'Your journey'),
  },
  settings: {
    language: t('Taal', 'Language'),
    languageSwitcher: {
      alert: {
        message: t(
          'Om de taal te veranderen moet de app opnieuw opstarten.',
          'To change the language, you need to restart the app.',
        ),
        title: t('Taal veranderen', 'Change language'),
      },
      languages: {
        en: t('English', 'English'),
        nl: t('Nederlands', 'Nederlands'),
      },
    },
    location: t('Locatie', 'Location'),
    pushnotifications: t('Meldingen', 'Notifications'),
    title: t('Instellingen', 'Settings'),
  },
  shop: {
    title: t('Tickets', 'Tickets'),
  },
  stopwise: {
    title: t('Stopmaat', 'Virtual stop assistance'),
  },
  stopwiseSettings,
  swipe,
  tickets: {
    carousel: {
      next: t('Volgend ticket', 'Next ticket'),
      previous: t('Vorig ticket', 'Previous ticket'),
    },
    title: t('Tickets', 'Tickets'),
  },
  travelAdvices,
};
