import { t } from '@/localisation/textPair';

export const menu = {
  customerSupport: {
    about: {
      ostra: {
        content: t('content', 'content'),
        link: {
          text: t('text', 'text'),
          url: t('url', 'url'),
        },
      },
      varendal: {
        content: t('content', 'content'),
        link: {
          text: t('text', 'text'),
          url: t('url', 'url'),
        },
      },
    },
  },
  developer: {
    disable: t('Schakel developermenu uit', 'Disable developer menu'),
    title: t('Developermenu', 'Developer menu'),
    warning: t('warning', 'warning'),
  },
  favorites: {
    drag: t('drag', 'drag'),
    pageDescription: t('pageDescription', 'pageDescription'),
    title: t('title', 'title'),
    widgetInfo: t('widgetInfo', 'widgetInfo'),
    addFavoriteButton: {
      text: t('text', 'text'),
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
      text: t('text', 'text'),
    },
    invoices: {
      text: t('text', 'text'),
    },
    logout: {
      text: t('text', 'text'),
      errors: {
        unknown: t(
          'Door een onbekende fout is het uitloggen mislukt. Probeer het later nog een keer.',
          'Logout failed due to an unknown error. Try again later.',
        ),
      },
    },
    orders: {
      text: t('text', 'text'),
    },
    ovChipCards: {
      text: t('text', 'text'),
    },
    personalInformation: {
      text: t('text', 'text'),
    },
    travelCostNotifications: {
      text: t('text', 'text'),
    },
    travelHistory: {
      text: t('text', 'text'),
    },
  },
  more: {
    news: t('news', 'news'),
    voveVudaSettings: {
      text: t('text', 'text'),
    },
    customerService: {
      text: t('text', 'text'),
    },
    disruptions: {
      text: t('text', 'text'),
    },
    floorPlans: {
      text: t('text', 'text'),
    },
    headings: {
      service: {
        text: t('text', 'text'),
      },
      travelInformation: {
        text: t('text', 'text'),
      },
    },
    mijnVeluno: {
      text: t('text', 'text'),
    },
    preferences: {
      text: t('text', 'text'),
    },
    travelAdvices: {
      text: t('text', 'text'),
    },
    travelWithOVpay: {
      text: t('text', 'text'),
    },
  },
  myRoutes: {
    addRoute: t('addRoute', 'addRoute'),
    description: t('description', 'description'),
    drag: t('drag', 'drag'),
    editRoute: t('editRoute', 'editRoute'),
    title: t('title', 'title'),
  },
  myWidgets: {
    addWidget: t('addWidget', 'addWidget'),
    description: t('description', 'description'),
    noWidgets: t('noWidgets', 'noWidgets'),
    noWidgetsToAdd: t('noWidgetsToAdd', 'noWidgetsToAdd'),
    title: t('title', 'title'),
  },
  navigation: {
    addSwipePlannerLocation: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    customerSupport: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    emvDebtTripsModal: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    emvMissedCkiCkoTripsModal: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    favoriteLocationsSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    firstLastMilePickerModal: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    floorPlans: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    languageSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    maasPickupLocationPickerModal: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    mijnVeluno: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    myBearers: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    myRoutesSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    news: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    ovChipCardSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    pingelSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    preferences: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    settings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    stopwiseSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    swipePlannerLocationPicker: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    travelAdvices: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    travelPreferences: {
      headerTitle: t('headerTitle', 'headerTitle'),
    },
    widgetsSettings: {
      headerTitle: t('headerTitle', 'headerTitle'),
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
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
    networkError: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
  },
  ovChipCardSettings: {
    cardNumberRemoved: t('OV-chipkaart nummer is verwijderd', 'OV-chipkaart number has been removed'),
    cardNumberSaved: t('OV-chipkaart nummer is opgeslagen', 'OV-chipkaart number has been saved'),
    chipCardNumber: t('chipCardNumber', 'chipCardNumber'),
    description: t('description', 'description'),
    title: t('title', 'title'),
    cardNumberField: {
      invalid: t('OV-chipkaart nummer is incompleet of ongeldig', 'OV-chipkaart number is incomplete or invalid'),
      label: t('label', 'label'),
      placeholder: t('3528 0000 0000 0000', '3528 0000 0000 0000'),
    },
  },
  preferences: {
    favoriteLocations: {
      text: t('text', 'text'),
    },
    heading: {
      text: t('text', 'text'),
    },
    myRoutes: {
      text: t('text', 'text'),
    },
    ovChipCard: {
      text: t('text', 'text'),
    },
    pingel: {
      text: t('text', 'text'),
    },
    settings: {
      text: t('text', 'text'),
    },
    stopwise: {
      text: t('text', 'text'),
    },
    travelPreferences: {
      text: t('text', 'text'),
    },
    widgets: {
      text: t('text', 'text'),
    },
  },
  settings: {
    heading: {
      text: t('text', 'text'),
    },
    language: {
      text: t('text', 'text'),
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
        text: t('text', 'text'),
      },
    },
    location: {
      text: t('text', 'text'),
    },
    pushNotifications: {
      text: t('text', 'text'),
    },
  },
  travelAdvices: {
    currentLocationReplacement: t('currentLocationReplacement', 'currentLocationReplacement'),
    expired: t('expired', 'expired'),
    guide: t('guide', 'guide'),
    noAdvices: t('Je hebt geen opgeslagen reisadviezen.', 'You have no travel advices saved.'),
    openAdvice: t('openAdvice', 'openAdvice'),
    planAgain: t('planAgain', 'planAgain'),
    selectAll: t('selectAll', 'selectAll'),
    title: t('title', 'title'),
    dateTime: {
      at: t('om', 'at'),
      today: t('Vandaag', 'Today'),
      tomorrow: t('Morgen', 'Tomorrow'),
      yesterday: t('Gisteren', 'Yesterday'),
    },
    deletion: {
      cancel: t('cancel', 'cancel'),
      confirmationHeader: t(
        'Weet je zeker dat je de reisadviezen wilt verwijderen?',
        'Are you sure you want to delete the travel advices?',
      ),
      delete: t('delete', 'delete'),
      header: t('header', 'header'),
    },
    future: {
      title: t('title', 'title'),
    },
    menu: {
      select: t('select', 'select'),
      deleteAll: {
        future: t('future', 'future'),
        past: t('past', 'past'),
        planned: t('planned', 'planned'),
      },
    },
    openRemoveMenu: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
    past: {
      title: t('title', 'title'),
    },
    planned: {
      title: t('title', 'title'),
    },
  },
};
