import { outside } from '@/localisation/outsideValues';
import { t } from '@/localisation/textPair';

export const menu = {
  customerSupport: {
    about: {
      ostra: {
        content: t(
          'Ostra bouwt apps die mensen elke dag gebruiken. Samen met Veluno maakten we deze app: snel, betrouwbaar en prettig in de hand, ook als je moet rennen voor je tram. Benieuwd wat we nog meer maken?',
          'Ostra builds apps that people use every day. Together with Veluno we made this one: fast, reliable and pleasant to use, even when you are running for your tram. Curious what else we make?',
        ),
        link: {
          text: t(outside.makers.ostra.domain, outside.makers.ostra.domain),
          url: t(outside.makers.ostra.url, outside.makers.ostra.url),
        },
      },
      varendal: {
        content: t(
          'Varendal ontwerpt diensten die voor iedereen te begrijpen zijn. Voor deze app reisden we mee met mensen door de hele stad en tekenden we elk scherm met hen in gedachten. Meer weten over ons werk?',
          'Varendal designs services that everyone can understand. For this app we traveled along with people all over the city, and drew every screen with them in mind. Want to know more about our work?',
        ),
        link: {
          text: t(outside.makers.varendal.domain, outside.makers.varendal.domain),
          url: t(outside.makers.varendal.url, outside.makers.varendal.url),
        },
      },
    },
  },
  developer: {
    disable: t('Schakel developermenu uit', 'Disable developer menu'),
    title: t('Developermenu', 'Developer menu'),
    warning: t(
      'Dit menu is bedoeld voor de ontwikkelaars van de app. Sommige functies kunnen de gegevens in je app onbruikbaar maken, ook tickets die je hebt gekocht. Heeft de klantenservice je niet gevraagd om hier iets te doen? Verlaat dit scherm dan.',
      'This menu is meant for the app developers. It contains functionality which can cause your saved data in the app to become invalid, including any purchased items. Unless you have specifically been asked by customer service to perform certain actions, you should leave this screen.',
    ),
  },
  favorites: {
    drag: t('Versleep favoriet om volgorde te veranderen', 'Drag favorite to change order'),
    pageDescription: t(
      'Verander de volgorde van je favoriete locaties door ze omhoog of omlaag te slepen.',
      'Change the order of your favorite locations by dragging them up or down.',
    ),
    title: t('Mijn favoriete locaties', 'My favorite locations'),
    widgetInfo: t(
      'Alleen haltes en stations verschijnen in de widget Favoriete haltes.',
      'Only stops and stations will appear in the Favorite Stops widget.',
    ),
    addFavoriteButton: {
      text: t('Favoriet toevoegen', 'Add favorite'),
    },
  },
  greeting: {
    afternoon: t('Goedemiddag', 'Good afternoon'),
    evening: t('Goedenavond', 'Good evening'),
    morning: t('Goedemorgen', 'Good morning'),
    night: t('Goedenacht', 'Good night'),
  },
  mijnVeluno: {
    heading: {
      text: t('MijnVeluno', 'MyVeluno'),
    },
    invoices: {
      text: t('Mijn facturen', 'My invoices'),
    },
    logout: {
      text: t('Log uit', 'Logout'),
      errors: {
        unknown: t(
          'Door een onbekende fout is het uitloggen mislukt. Probeer het later nog een keer.',
          'Logout failed due to an unknown error. Try again later.',
        ),
      },
    },
    orders: {
      text: t('Mijn bestellingen', 'My orders'),
    },
    ovChipCards: {
      text: t('Mijn OV-chipkaarten', 'My OV-chipkaart'),
    },
    personalInformation: {
      text: t('Mijn gegevens', 'My personal information'),
    },
    travelCostNotifications: {
      text: t('Mijn reiskosten notificaties', 'My travel cost notifications'),
    },
    travelHistory: {
      text: t('Mijn reishistorie (alleen Veluno Flex)', 'My travel history (only Veluno Flex)'),
    },
  },
  more: {
    news: t('Nieuws en aanbiedingen', 'News and offers'),
    voveVudaSettings: {
      text: t('Trevvo instellingen', 'Trevvo settings'),
    },
    customerService: {
      text: t('Klantenservice', 'Customer service'),
    },
    disruptions: {
      text: t('Verstoringen en omleidingen', 'Disruptions and diversions'),
    },
    floorPlans: {
      text: t('Plattegronden', 'Floor plans'),
    },
    headings: {
      service: {
        text: t('Service', 'Service'),
      },
      travelInformation: {
        text: t('Reisinformatie', 'Travel information'),
      },
    },
    mijnVeluno: {
      text: t('MijnVeluno', 'MyVeluno'),
    },
    preferences: {
      text: t('Voorkeuren aanpassen', 'Edit preferences'),
    },
    travelAdvices: {
      text: t('Mijn reizen', 'My trips'),
    },
    travelWithOVpay: {
      text: t('Reizen met OVpay', 'Travel with OVpay'),
    },
  },
  myRoutes: {
    addRoute: t('Route toevoegen', 'Add route'),
    description: t(
      'Verander de volgorde van je routes door ze omhoog of omlaag te slepen.',
      'Change the order of your routes by dragging them up or down.',
    ),
    drag: t('Versleep route om volgorde te veranderen', 'Drag route to change order'),
    editRoute: t('Route bewerken', 'Edit route'),
    title: t('Mijn routes', 'My routes'),
  },
  myWidgets: {
    addWidget: t('Widgets toevoegen', 'Add widgets'),
    description: t(
      'Stel hier de widgets in die je op je dashboard wilt zien.',
      'Organise the widgets you want to see on your dashboard here.',
    ),
    noWidgets: t('Nog geen widgets toegevoegd', 'No widgets added yet'),
    noWidgetsToAdd: t('Geen widgets om toe te voegen', 'No widgets to add'),
    title: t('Mijn Widgets', 'My Widgets'),
  },
  navigation: {
    addSwipePlannerLocation: {
      headerTitle: t('Voeg locatie toe', 'Add location'),
    },
    customerSupport: {
      headerTitle: t('Klantenservice', 'Customer support'),
    },
    emvDebtTripsModal: {
      headerTitle: t('Openstaande kosten', 'Outstanding charges'),
    },
    emvMissedCkiCkoTripsModal: {
      headerTitle: t('Gemiste check-in of check-out', 'Missed check in/out'),
    },
    favoriteLocationsSettings: {
      headerTitle: t('Favoriete locaties', 'Favorite locations'),
    },
    firstLastMilePickerModal: {
      headerTitle: t('Voor- en na-transport', 'Before and after transport'),
    },
    floorPlans: {
      headerTitle: t('Plattegronden', 'Floor plans'),
    },
    languageSettings: {
      headerTitle: t('Taal', 'Language'),
    },
    maasPickupLocationPickerModal: {
      headerTitle: t('Kies ophaallocatie', 'Choose pickup location'),
    },
    mijnVeluno: {
      headerTitle: t('MijnVeluno', 'MyVeluno'),
    },
    myBearers: {
      headerTitle: t('Reizen met OVpay', 'Travel with OVpay'),
    },
    myRoutesSettings: {
      headerTitle: t('Mijn routes', 'My routes'),
    },
    news: {
      headerTitle: t('Nieuws en aanbiedingen', 'News and offers'),
    },
    ovChipCardSettings: {
      headerTitle: t('OV-chipkaart', 'OV-chipkaart'),
    },
    pingelSettings: {
      headerTitle: t('Pingel', 'Alerts'),
    },
    preferences: {
      headerTitle: t('Voorkeuren', 'Preferences'),
    },
    settings: {
      headerTitle: t('Instellingen', 'Settings'),
    },
    stopwiseSettings: {
      headerTitle: t('Stopmaat', 'Virtual stop assistance'),
    },
    swipePlannerLocationPicker: {
      headerTitle: t('Kies een locatie', 'Pick a location'),
    },
    travelAdvices: {
      headerTitle: t('Mijn reizen', 'My travel advices'),
    },
    travelPreferences: {
      headerTitle: t('Reisvoorkeuren', 'Travel preferences'),
    },
    widgetsSettings: {
      headerTitle: t('Widgets', 'Widgets'),
    },
  },
  newHighlight: {
    text: t('Nieuw!', 'New!'),
  },
  news: {
    noneFound: t(
      'Geen nieuws beschikbaar momenteel, kom later terug',
      'There is no news available currently, check again later',
    ),
    genericError: {
      message: t('Er ging iets mis bij het ophalen van het nieuws.', 'Could not retrieve news items.'),
      secondaryMessage: t('Probeer het later opnieuw.', 'Please try again later.'),
    },
    networkError: {
      message: t('Geen nieuws gevonden door een netwerkfout.', 'No news found due to a network error.'),
      secondaryMessage: t(
        'Controleer je internetverbinding en probeer het opnieuw.',
        'Please check your internet connection.',
      ),
    },
  },
  ovChipCardSettings: {
    cardNumberNotSaved: t('Opslaan is niet gelukt. Probeer het opnieuw.', 'Saving failed. Please try again.'),
    cardNumberRemoved: t('OV-chipkaart nummer is verwijderd', 'OV-chipkaart number has been removed'),
    cardNumberSaved: t('OV-chipkaart nummer is opgeslagen', 'OV-chipkaart number has been saved'),
    chipCardNumber: t('OV-chipkaart nummer', 'OV-chipkaart number'),
    description: t(
      'Beheer hier van welke OV-chipkaart je het saldo wil kunnen bekijken op je dashboard en in de reisplanner.',
      "Manage which OV-chipkaart's balance should be displayed in the dashboard widget and the journey planner.",
    ),
    title: t('Jouw kaart', 'Your card'),
    cardNumberField: {
      invalid: t('OV-chipkaart nummer is incompleet of ongeldig', 'OV-chipkaart number is incomplete or invalid'),
      label: t('Vul hier je OV-chipkaart nummer in', 'Enter your OV-chipkaart number'),
      placeholder: t('3528 0000 0000 0000', '3528 0000 0000 0000'),
    },
  },
  preferences: {
    favoriteLocations: {
      text: t('Mijn favoriete locaties', 'My favorite locations'),
    },
    heading: {
      text: t('Voorkeuren aanpassen', 'Edit preferences'),
    },
    myRoutes: {
      text: t('Mijn routes', 'My routes'),
    },
    ovChipCard: {
      text: t('OV-chipkaart', 'OV-chipkaart'),
    },
    pingel: {
      text: t('Pingel', 'Alerts'),
    },
    settings: {
      text: t('Instellingen', 'Settings'),
    },
    stopwise: {
      text: t('Stopmaat', 'Virtual stop assistance'),
    },
    travelPreferences: {
      text: t('Reisvoorkeuren', 'Travel preferences'),
    },
    widgets: {
      text: t('Widgets', 'Widgets'),
    },
  },
  settings: {
    inBrowser: t(
      'In een browser regel je dit bij de site-instellingen, naast de adresbalk.',
      'In a browser you change this in the site settings, next to the address bar.',
    ),
    heading: {
      text: t('Instellingen', 'Settings'),
    },
    language: {
      text: t('Taal', 'Language'),
    },
    languages: {
      language: {
        en: t('English', 'English'),
        nl: t('Nederlands', 'Nederlands'),
      },
      switchAlert: {
        message: t(
          'Om de taal te veranderen moet de app opnieuw opstarten.',
          'To change the language, you need to restart the app.',
        ),
        title: t('Taal veranderen', 'Change language'),
      },
      title: {
        text: t('Taal', 'Language'),
      },
    },
    location: {
      text: t('Locatiegebruik', 'Location use'),
    },
    pushNotifications: {
      text: t('Pushmeldingen', 'Push notifications'),
    },
  },
  travelAdvices: {
    currentLocationReplacement: t(
      'Huidige locatie op het moment van opslaan',
      'Current location at the time of saving',
    ),
    expired: t('verlopen', 'expired'),
    guide: t(
      'Sla een reisadvies op via het menu bij Reisdetails.',
      'A travel advice can be saved using the menu in the travel details screen.',
    ),
    noAdvices: t('Je hebt geen opgeslagen reisadviezen.', 'You have no travel advices saved.'),
    openAdvice: t('Open actueel reisadvies', 'Open up-to-date travel advice'),
    planAgain: t('Plan opnieuw', 'Plan again'),
    selectAll: t('Selecteer alles', 'Select all'),
    title: t('Mijn reisadviezen', 'My travel advices'),
    dateTime: {
      at: t('om', 'at'),
      today: t('Vandaag', 'Today'),
      tomorrow: t('Morgen', 'Tomorrow'),
      yesterday: t('Gisteren', 'Yesterday'),
    },
    deletion: {
      cancel: t('Annuleren', 'Cancel'),
      confirmationHeader: t(
        'Weet je zeker dat je de reisadviezen wilt verwijderen?',
        'Are you sure you want to delete the travel advices?',
      ),
      delete: t('Verwijderen', 'Delete'),
      header: t('Selecteer de reisadviezen die je wilt verwijderen', 'Select travel advices to delete'),
    },
    future: {
      title: t('Toekomstig', 'Future'),
    },
    menu: {
      select: t('Selecteer reisadviezen', 'Select travel advices'),
      deleteAll: {
        future: t('Verwijder alle toekomstige reisadviezen', 'Delete all future travel advices'),
        past: t('Verwijder alle reisadviezen uit het verleden', 'Delete all past travel advices'),
        planned: t('Verwijder alle geplande reisadviezen', 'Delete all planned travel advices'),
      },
    },
    openRemoveMenu: {
      accessibilityLabel: t('Open verwijdermenu', 'Open removal menu'),
    },
    past: {
      title: t('Verleden', 'Past'),
    },
    planned: {
      title: t('Gepland', 'Planned'),
    },
  },
};
