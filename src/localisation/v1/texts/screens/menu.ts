import { t } from '@/localisation/textPair';

export const menu = {
  developer: {
    disable: t('Disable', 'Disable'),
    title: t('Title', 'Title'),
    warning: t('Warning', 'Warning'),
  },
  multiTicketing: {
    title: t('Title', 'Title'),
  },
  myBearers: {
    title: t('Title', 'Title'),
  },
  options: {
    appInfo: {
      title: t('Title', 'Title'),
    },
    buytickets: {
      title: t('Title', 'Title'),
    },
    chipCards: {
      title: t('Title', 'Title'),
    },
    configureMenu: {
      title: t('Title', 'Title'),
    },
    customerSupport: {
      title: t('Title', 'Title'),
    },
    debug: {
      title: t('Title', 'Title'),
    },
    departures: {
      title: t('Title', 'Title'),
    },
    developer: {
      title: t('Title', 'Title'),
    },
    development: {
      title: t('Title', 'Title'),
    },
    disruptions: {
      title: t('Title', 'Title'),
    },
    emv: {
      title: t('Title', 'Title'),
    },
    floorPlans: {
      title: t('Title', 'Title'),
    },
    label: {
      new: t('New', 'New'),
    },
    language: {
      title: t('Title', 'Title'),
    },
    map: {
      title: t('Title', 'Title'),
    },
    mijnveluno: {
      title: t('Title', 'Title'),
    },
    mytickets: {
      title: t('Title', 'Title'),
    },
    pingel: {
      title: t('Title', 'Title'),
    },
    preferences: {
      title: t('Title', 'Title'),
    },
    screens: {
      title: t('Title', 'Title'),
    },
    settings: {
      title: t('Title', 'Title'),
    },
    stopwise: {
      title: t('Title', 'Title'),
    },
    stopwiseSettings: {
      title: t('Title', 'Title'),
    },
    testMode: t('Test mode', 'Test mode'),
    travelAdvices: {
      title: t('Title', 'Title'),
    },
    travelPreferences: {
      savedOptions: {
        favoriteLocations: t('Favorite locations', 'Favorite locations'),
        routes: t('Routes', 'Routes'),
        title: t('Title', 'Title'),
        widgets: t('Widgets', 'Widgets'),
      },
      title: t('Title', 'Title'),
      travelOptions: {
        title: t('Title', 'Title'),
      },
    },
    velunoFlex: {
      title: t('Title', 'Title'),
    },
  },
  sections: {
    service: {
      title: t('Title', 'Title'),
    },
    shop: {
      title: t('Title', 'Title'),
    },
    travelinformation: {
      title: t('Title', 'Title'),
    },
  },
  title: t('Title', 'Title'),
};
