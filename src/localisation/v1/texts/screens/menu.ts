import { t } from '@/localisation/textPair';

export const menu = {
  developer: {
    disable: t('Schakel developermenu uit', 'Disable developer menu'),
    title: t('Developermenu', 'Developer menu'),
    warning: t(
      'Dit menu is bedoeld voor de makers van de Veluno-app. Je kunt hier gegevens kwijtraken, ook je tickets. Ga terug, tenzij de klantenservice je vroeg om hier iets te doen.',
      'This menu is meant for the makers of the Veluno app. You can lose data here, your tickets included. Please go back, unless customer service asked you to do something here.',
    ),
  },
  multiTicketing: {
    title: t('Dagje uit', 'Days out'),
  },
  myBearers: {
    title: t('Mijn betaalpassen', 'My payment cards'),
  },
  options: {
    appInfo: {
      title: t('Over de app', 'About this app'),
    },
    buytickets: {
      title: t('Tickets kopen', 'Buy tickets'),
    },
    chipCards: {
      title: t('OV-chipkaart', 'OV-chipkaart'),
    },
    configureMenu: {
      title: t('Menu aanpassen', 'Edit menu'),
    },
    customerSupport: {
      title: t('Klantenservice', 'Customer service'),
    },
    debug: {
      title: t('Debug', 'Debug'),
    },
    departures: {
      title: t('Vertrektijden', 'Departures'),
    },
    developer: {
      title: t('Developermenu', 'Developer menu'),
    },
    development: {
      title: t('Ontwikkeling', 'Development'),
    },
    disruptions: {
      title: t('Storingen', 'Disruptions'),
    },
    emv: {
      title: t('Reizen met je betaalpas', 'Travel with your payment card'),
    },
    floorPlans: {
      title: t('Plattegronden', 'Floor plans'),
    },
    label: {
      new: t('Nieuw', 'New'),
    },
    language: {
      title: t('Taal', 'Language'),
    },
    map: {
      title: t('Kaart', 'Map'),
    },
    mijnveluno: {
      title: t('MijnVeluno', 'MyVeluno'),
    },
    mytickets: {
      title: t('Mijn tickets', 'My tickets'),
    },
    pingel: {
      title: t('Pingel', 'Alerts'),
    },
    preferences: {
      title: t('Voorkeuren', 'Preferences'),
    },
    screens: {
      title: t('Schermen', 'Screens'),
    },
    settings: {
      title: t('Instellingen', 'Settings'),
    },
    stopwise: {
      title: t('Stopmaat', 'Virtual stop assistance'),
    },
    stopwiseSettings: {
      title: t('Stopmaat instellen', 'Configure virtual stop assistance'),
    },
    testMode: t('Testmodus', 'Test mode'),
    travelAdvices: {
      title: t('Mijn reizen', 'My trips'),
    },
    travelPreferences: {
      savedOptions: {
        favoriteLocations: t('Favoriete locaties', 'Favorite locations'),
        routes: t('Mijn routes', 'My routes'),
        title: t('Opgeslagen', 'Saved'),
        widgets: t('Mijn widgets', 'My widgets'),
      },
      title: t('Reisvoorkeuren', 'Travel preferences'),
      travelOptions: {
        title: t('Reisopties', 'Journey options'),
      },
    },
    velunoFlex: {
      title: t('Veluno Flex', 'Veluno Flex'),
    },
  },
  sections: {
    service: {
      title: t('Service', 'Service'),
    },
    shop: {
      title: t('Tickets', 'Tickets'),
    },
    travelinformation: {
      title: t('Reisinformatie', 'Travel information'),
    },
  },
  title: t('Meer', 'More'),
};
