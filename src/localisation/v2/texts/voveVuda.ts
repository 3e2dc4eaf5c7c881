import { t } from '@/localisation/textPair';

export const voveVuda = {
  fixWarningsButton: t('Los het op', 'Fix it'),
  cameraLogin: {
    done: t('Gereed', 'Done'),
    errorMessage: t(
      `# Dat ging niet goed
Het inloggen op je dashboard is mislukt.

Vernieuw zo nodig de webpagina en probeer het opnieuw.`,
      `# That did not work
Something went wrong while signing in to your dashboard.

Refresh the web page if needed and try again.`,
    ),
    noCameraPermission: t(
      'We hebben toestemming nodig om de camera te gebruiken. Open de app-instellingen om die te geven.',
      'We need your permissions to use the camera. Open the app settings to give us permission.',
    ),
    successMessage: t(
      `# Gelukt!
Je bent nu op je computer of tablet ingelogd op je dashboard.`,
      `# All set!
You should now be signed in to your dashboard on your computer or tablet.`,
    ),
    tryAgain: t('Probeer opnieuw', 'Try again'),
    undefinedDevice: t('We konden geen camera vinden op je telefoon.', 'We could not find a camera for your device.'),
  },
  dashboardLogin: {
    message: t(
      `# Je dashboard op het web
Je persoonlijke dashboard met je locaties en reisgeschiedenis bekijk je op een computer of tablet.`,
      `# Your dashboard on the web
You can view your personal dashboard with your locations and travel history on a computer or tablet.`,
    ),
    notRegistered: t(
      'Je aanmelding bij Trevvo is nog niet klaar. Ga terug naar de instellingen en zet Trevvo eerst helemaal aan.',
      'Your registration for Trevvo has not been completed yet. Go back to settings to fully enable Trevvo first.',
    ),
    scanButton: t('Scan QR-code', 'Scan QR-code'),
    error: {
      message: t('Er ging iets mis in de app', 'Something went wrong in the app'),
      secondaryMessage: t(
        'Start de app opnieuw op en probeer het nog een keer.',
        'Please restart the app and try again.',
      ),
    },
    urlExplanation: {
      button: t('Kopieer link', 'Copy link'),
      message: t(
        'Open de link hieronder op een computer of tablet om naar je persoonlijke dashboard te gaan. Scan daar de QR-code die op de webpagina staat.',
        'Visit the link below on a computer or tablet to access your personal dashboard. Scan the QR code that shows on the web page in your browser there.',
      ),
      alert: {
        message: t('De link naar je dashboard staat op je klembord.', 'The link to your dashboard has been copied.'),
        title: t('Gelukt', 'Success'),
      },
    },
  },
  headerTitle: {
    dashboardLogin: t('Dashboard login', 'Dashboard login'),
    loginCamera: t('Scan QR-code', 'Scan QR-code'),
    settings: t('Trevvo instellingen', 'Trevvo settings'),
  },
  mute: {
    bar: {
      title: t('Meldingen van Trevvo', 'Trevvo notifications'),
    },
    modal: {
      muteError: t(
        'Er ging iets mis bij het stilzetten van de meldingen, probeer het later opnieuw.',
        'Could not mute the notifications, please try again later.',
      ),
      title: t('Meldingen stilzetten', 'Mute notifications'),
      muted: {
        text: t(
          'Trevvo is stil. Je krijgt geen meldingen tot je ze weer aanzet.',
          'Trevvo is muted. You get no notifications until you turn them back on.',
        ),
        unmuteButton: {
          text: t('Meldingen weer aanzetten', 'Turn notifications back on'),
        },
      },
      mutedUntil: {
        text: t('Trevvo is stil tot', 'Trevvo is muted until'),
      },
      muteFor: {
        indefinite: t('Onbepaalde tijd stil', 'Mute until turned back on'),
        oneDay: t('1 dag stil', 'Mute for 1 day'),
        oneWeek: t('1 week stil', 'Mute for 1 week'),
        twoHours: t('2 uur stil', 'Mute for 2 hours'),
      },
      muteInfo: {
        text: t(
          'Even geen meldingen? Kies hoelang Trevvo stil moet zijn.',
          'Need some quiet? Choose how long you want to mute Trevvo.',
        ),
      },
    },
    status: {
      active: t('Actief', 'Active'),
      muted: t('Stil', 'Muted'),
      mutedUntil: t('Stil tot', 'Muted until'),
    },
  },
  onboarding: {
    finished: t(
      `# Trevvo staat aan
Je hoeft verder niets te doen. Trevvo leert op de achtergrond hoe je reist en geeft je advies als je er iets aan hebt.`,
      `# Trevvo is on
There is nothing more to do. Trevvo learns in the background how you travel, and gives you advice when it is useful.`,
    ),
    permissionFail: t(
      `# Nog niet alles staat aan
Trevvo heeft toestemming nodig voor je locatie en je beweging.

Open hierna de app-instellingen om die te geven.`,
      `# Not everything is on yet
Trevvo needs permission to use your location and motion.

Open the app settings after this to allow them.`,
    ),
    permissionFlowStartButton: t('Toestemming geven', 'Give permission'),
    permissionStart: t(
      `# Toestemming geven
Om goed te werken heeft Trevvo deze toestemmingen van je nodig.`,
      `# Give permission
Trevvo needs the following permissions to work properly.`,
    ),
    signInAcknowledgeButton: t('Begrepen', 'Got it'),
    signInCanContinueButton: t('Ga verder', 'Continue'),
    signinFail: t(
      `# Inloggen mislukt
Er ging iets mis bij het inloggen. Probeer het opnieuw met een van de opties hieronder.

Inloggen met Apple en Google volgt later.`,
      `# Sign-in failed
Something went wrong while signing in. Try again with one of the options below.

Signing in with Apple and Google will follow later.`,
    ),
    signinJustDone: t(
      `# Je bent ingelogd
Schrijf deze code op. Je hebt hem nodig als je ons om hulp vraagt:

**{{TrevvoIdentifier}}**`,
      `# You are signed in
Write down this code. You need it when you ask us for help:

**{{TrevvoIdentifier}}**`,
    ),
    signInNowButton: t('Log in', 'Sign in'),
    signinStart: t(
      `# Welkom bij de proef
Trevvo is nog in de testfase. Je login hoort nu nog bij deze telefoon. Later kun je inloggen met een account en je reisgeschiedenis meenemen naar een nieuwe telefoon.

Ga je verder, dan loggen we je veilig in en begint Trevvo je reisgeschiedenis bij te houden.`,
      `# Welcome to the trial
Trevvo is still in beta. For now, your login belongs to this phone. Later you can sign in with an account and take your travel history along to a new phone.

If you go on, we sign you in safely and Trevvo starts to keep your travel history.`,
    ),
    signInWasDoneAlready: t(
      `# Je was al ingelogd
Heb je deze code al opgeschreven? Je hebt hem nodig als je ons om hulp vraagt:

**{{TrevvoIdentifier}}**`,
      `# You were already signed in
Have you written down this code yet? You need it when you ask us for help:

**{{TrevvoIdentifier}}**`,
    ),
    welcome: t(
      `# Welkom bij Trevvo
Voordat je Trevvo kunt gebruiken, stellen we samen een paar dingen in. Druk op Volgende om te beginnen.`,
      `# Welcome to Trevvo
Before you can use Trevvo, we need to set up a few things together. Press next to begin.`,
    ),
    welcomeNextButton: t('Volgende', 'Next'),
    permissions: {
      finished: {
        cta: t('Gereed', 'Done'),
        description: t(
          `## Alles staat goed
Trevvo heeft alle toestemmingen die nodig zijn.`,
          `## You are all set
Trevvo has all the permissions it needs.`,
        ),
      },
      locationAlways: {
        cta: t('Altijd toestaan', 'Always allow'),
        description: t(
          `## Locatie op de achtergrond
Kies 'Altijd toestaan', dan helpt Trevvo je ook als de app dicht is.`,
          `## Location in the background
Choose 'Always allow', so that Trevvo can help you when the app is closed too.`,
        ),
      },
      locationBasics: {
        cta: t('Locatie delen', 'Share location'),
        description: t(
          `## Je locatie
Met je locatie weet Trevvo welke reizen je maakt en welke haltes je gebruikt.`,
          `## Your location
Your location tells Trevvo which journeys you make and which stops you use.`,
        ),
      },
      missingPermissions: {
        cta: t('Open de app-instellingen', 'Open the app settings'),
        ctaLabel: t('Open de app-instellingen om toestemming te geven', 'Open the app settings to give permission'),
        description: t(
          `## Er ontbreekt nog iets
Trevvo mist een of meer toestemmingen. Geef ze in de app-instellingen.`,
          `## Something is missing
Trevvo lacks one or more permissions. You can give them in the app settings.`,
        ),
      },
      motionOrActivity: {
        cta: t('Beweging delen', 'Share motion'),
        description: t(
          `## Je beweging
Aan je beweging ziet Trevvo of je loopt, fietst of in de tram zit.`,
          `## Your motion
Your motion shows Trevvo whether you are walking, cycling or on the tram.`,
        ),
      },
      notifications: {
        cta: t('Meldingen aanzetten', 'Turn on notifications'),
        description: t(
          `## Meldingen
Trevvo stuurt je een melding als er iets aan de hand is op je route.`,
          `## Notifications
Trevvo sends you a notification when something is up on your route.`,
        ),
      },
    },
    terms: {
      description: t(
        `# Voorwaarden van Trevvo
Trevvo gebruikt je locatie en je beweging om je reisadvies op maat te geven. Lees de voorwaarden en geef aan of je akkoord gaat.`,
        `# Trevvo's terms
Trevvo uses your location and motion to give you personal travel advice. Read the terms and tell us whether you accept them.`,
      ),
      finished: {
        description: t(
          `# Dank je wel
Je bent akkoord met de voorwaarden. Je kunt ze altijd nalezen bij de Trevvo instellingen.`,
          `# Thank you
You have accepted the terms. You can always read them again in the Trevvo settings.`,
        ),
      },
    },
  },
  settings: {
    locationAndData: t('Locaties en reisgeschiedenis', 'Locations & travel history'),
    logOut: t('Log uit', 'Log out'),
    logOutLabel: t('Log uit bij Trevvo', 'Log out of Trevvo'),
    openTerms: t('Bekijk de voorwaarden', 'View the terms'),
    permissionsChecklistLocationAlwaysLabel: t('Locatie altijd toestaan', 'Always allow location'),
    permissionsChecklistLocationLabel: t('Locatie', 'Location'),
    permissionsChecklistMotionOrActivityLabel: t('Beweging en activiteit', 'Motion and activity'),
    permissionsChecklistNotificationsLabel: t('Meldingen', 'Notifications'),
    permissionsGuidanceModalCloseButton: t('Sluiten', 'Close'),
    permissionsGuidanceModalConclusion: t(
      'Kom daarna terug naar de app. Trevvo gaat dan vanzelf verder.',
      'Then come back to the app. Trevvo will carry on by itself.',
    ),
    permissionsGuidanceModalIntroduction: t(
      `## Geef Trevvo toestemming
Open de app-instellingen en sta deze onderdelen toe.`,
      `## Give Trevvo permission
Open the app settings and allow the items below.`,
    ),
    permissionsGuidanceModalOpenSettingsButton: t('Open de app-instellingen', 'Open the app settings'),
    permissionsGuidanceOpenUpModalButton: t('Hoe geef ik toestemming?', 'How do I give permission?'),
    privacyHeading: t('Jouw Trevvo-gegevens', 'Your Trevvo data'),
    showOnDashboard: t('Toon op dashboard', 'Show on dashboard'),
    topMessage: t(
      `## Jouw Veluno Trevvo
- Meldingen over (mogelijke) vertragingen
- Reisadvies op basis van je reisgeschiedenis
- Slim reisadvies`,
      `## Your own Veluno Trevvo
- Notifications about (possible) delays
- Travel advice based on your travel history
- Smart travel advice`,
    ),
    trevvo: t('Trevvo gebruiken', 'Trevvo'),
    terms: {
      missing: t(
        'Je bent nog niet akkoord met de voorwaarden van Trevvo.',
        "You have not accepted Trevvo's terms yet.",
      ),
    },
  },
  status: {
    learning: t('Lerende', 'Learning'),
    off: t('Uit', 'Off'),
    on: t('Aan', 'On'),
  },
  terms: {
    accept: t('Akkoord', 'Accept'),
    decline: t('Niet akkoord', 'Decline'),
  },
  travelAdvice: {
    currentJourney: t('Je huidige reis', 'Your current journey'),
    suggestions: t('Alternatieven', 'Alternatives'),
    alternativeType: {
      detour: t('Omreizen', 'Detour'),
      earlier: t('Eerder vertrekken', 'Leave earlier'),
      later: t('Later vertrekken', 'Leave later'),
      newDestination: t('Andere eindhalte', 'Different final stop'),
      newOrigin: t('Andere beginhalte', 'Different first stop'),
      same: t('Zelfde reis', 'Same journey'),
      scheduleBeaten: t('Sneller dan gepland', 'Faster than planned'),
      unknown: t('Andere reis', 'Different journey'),
    },
    header: {
      content: t('Bekijk hoe je toch op je bestemming komt.', 'See how you can still get where you are going.'),
      title: t('Er is een storing op je vaste route!', 'There is a disruption on your regular route!'),
    },
    suggestion: {
      departureTime: t('Vertrek om', 'Departs at'),
      error: {
        message: t(
          'Er ging iets mis bij het ophalen van je persoonlijke reisalternatieven.',
          'Could not retrieve your personal journey alternatives.',
        ),
      },
    },
  },
  widget: {
    isRefreshingPrerequisites: t('Trevvo instellingen controleren...', 'Checking Trevvo settings...'),
    label: t('Trevvo status', 'Trevvo status'),
    notSignedInWarning: t('Let op: je bent uitgelogd bij Trevvo.', 'Warning: signed out at Trevvo.'),
    permissionForLocationAlwaysMissing: t(
      'Let op: toestemming om je locatie altijd te gebruiken ontbreekt.',
      'Warning: permission to always use your location missing.',
    ),
    permissionForLocationMissing: t(
      'Let op: toestemming voor je locatie ontbreekt.',
      'Warning: location permission missing.',
    ),
    permissionForMotionMissing: t(
      'Let op: toestemming voor je beweging ontbreekt.',
      'Warning: motion permission missing.',
    ),
    permissionForNotificationsMissing: t(
      'Let op: toestemming voor meldingen ontbreekt.',
      'Warning: notifications permission missing.',
    ),
    settingsCheckError: t(
      'Trevvo kon op dit moment niet alles controleren',
      'Trevvo checks could not be fully completed at this time',
    ),
    settingsNotCompleteWarning: t(
      'Let op: een of meer Trevvo instellingen vragen je aandacht',
      'Warning: one or more Trevvo settings need attention',
    ),
  },
};
