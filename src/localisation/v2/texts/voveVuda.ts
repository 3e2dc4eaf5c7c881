import { t } from '@/localisation/textPair';

export const voveVuda = {
  fixWarningsButton: t('fixWarningsButton', 'fixWarningsButton'),
  cameraLogin: {
    done: t('done', 'done'),
    errorMessage: t('errorMessage', 'errorMessage'),
    noCameraPermission: t('noCameraPermission', 'noCameraPermission'),
    successMessage: t('successMessage', 'successMessage'),
    tryAgain: t('tryAgain', 'tryAgain'),
    undefinedDevice: t('undefinedDevice', 'undefinedDevice'),
  },
  dashboardLogin: {
    message: t('message', 'message'),
    notRegistered: t('notRegistered', 'notRegistered'),
    scanButton: t('scanButton', 'scanButton'),
    error: {
      message: t('message', 'message'),
      secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
    },
    urlExplanation: {
      button: t('button', 'button'),
      message: t('message', 'message'),
      alert: {
        message: t('De link naar je dashboard staat op je klembord.', 'The link to your dashboard has been copied.'),
        title: t('Gelukt', 'Success'),
      },
    },
  },
  headerTitle: {
    dashboardLogin: t('dashboardLogin', 'dashboardLogin'),
    loginCamera: t('loginCamera', 'loginCamera'),
    settings: t('Trevvo instellingen', 'Trevvo settings'),
  },
  mute: {
    bar: {
      title: t('title', 'title'),
    },
    modal: {
      muteError: t(
        'Er ging iets mis bij het stilzetten van de meldingen, probeer het later opnieuw.',
        'Could not mute the notifications, please try again later.',
      ),
      title: t('title', 'title'),
      muted: {
        text: t('text', 'text'),
        unmuteButton: {
          text: t('text', 'text'),
        },
      },
      mutedUntil: {
        text: t('text', 'text'),
      },
      muteFor: {
        indefinite: t('Onbepaalde tijd stil', 'Mute until turned back on'),
        oneDay: t('1 dag stil', 'Mute for 1 day'),
        oneWeek: t('1 week stil', 'Mute for 1 week'),
        twoHours: t('2 uur stil', 'Mute for 2 hours'),
      },
      muteInfo: {
        text: t('text', 'text'),
      },
    },
    status: {
      active: t('Actief', 'Active'),
      muted: t('Stil', 'Muted'),
      mutedUntil: t('Stil tot', 'Muted until'),
    },
  },
  onboarding: {
    finished: t('finished', 'finished'),
    permissionFail: t('permissionFail', 'permissionFail'),
    permissionFlowStartButton: t('permissionFlowStartButton', 'permissionFlowStartButton'),
    permissionStart: t('permissionStart', 'permissionStart'),
    signInAcknowledgeButton: t('signInAcknowledgeButton', 'signInAcknowledgeButton'),
    signInCanContinueButton: t('signInCanContinueButton', 'signInCanContinueButton'),
    signinFail: t('signinFail', 'signinFail'),
    signinJustDone: t('signinJustDone', 'signinJustDone'),
    signInNowButton: t('signInNowButton', 'signInNowButton'),
    signinStart: t('signinStart', 'signinStart'),
    signInWasDoneAlready: t('signInWasDoneAlready', 'signInWasDoneAlready'),
    welcome: t('welcome', 'welcome'),
    welcomeNextButton: t('welcomeNextButton', 'welcomeNextButton'),
    permissions: {
      finished: {
        cta: t('cta', 'cta'),
        description: t('description', 'description'),
      },
      locationAlways: {
        cta: t('cta', 'cta'),
        description: t('description', 'description'),
      },
      locationBasics: {
        cta: t('cta', 'cta'),
        description: t('description', 'description'),
      },
      missingPermissions: {
        cta: t('cta', 'cta'),
        ctaLabel: t('ctaLabel', 'ctaLabel'),
        description: t('description', 'description'),
      },
      motionOrActivity: {
        cta: t('cta', 'cta'),
        description: t('description', 'description'),
      },
      notifications: {
        cta: t('cta', 'cta'),
        description: t('description', 'description'),
      },
    },
    terms: {
      description: t('description', 'description'),
      finished: {
        description: t('description', 'description'),
      },
    },
  },
  settings: {
    locationAndData: t('locationAndData', 'locationAndData'),
    logOut: t('logOut', 'logOut'),
    logOutLabel: t('logOutLabel', 'logOutLabel'),
    openTerms: t('openTerms', 'openTerms'),
    permissionsChecklistLocationAlwaysLabel: t(
      'permissionsChecklistLocationAlwaysLabel',
      'permissionsChecklistLocationAlwaysLabel',
    ),
    permissionsChecklistLocationLabel: t('permissionsChecklistLocationLabel', 'permissionsChecklistLocationLabel'),
    permissionsChecklistMotionOrActivityLabel: t(
      'permissionsChecklistMotionOrActivityLabel',
      'permissionsChecklistMotionOrActivityLabel',
    ),
    permissionsChecklistNotificationsLabel: t(
      'permissionsChecklistNotificationsLabel',
      'permissionsChecklistNotificationsLabel',
    ),
    permissionsGuidanceModalCloseButton: t(
      'permissionsGuidanceModalCloseButton',
      'permissionsGuidanceModalCloseButton',
    ),
    permissionsGuidanceModalConclusion: t('permissionsGuidanceModalConclusion', 'permissionsGuidanceModalConclusion'),
    permissionsGuidanceModalIntroduction: t(
      'permissionsGuidanceModalIntroduction',
      'permissionsGuidanceModalIntroduction',
    ),
    permissionsGuidanceModalOpenSettingsButton: t(
      'permissionsGuidanceModalOpenSettingsButton',
      'permissionsGuidanceModalOpenSettingsButton',
    ),
    permissionsGuidanceOpenUpModalButton: t(
      'permissionsGuidanceOpenUpModalButton',
      'permissionsGuidanceOpenUpModalButton',
    ),
    privacyHeading: t('privacyHeading', 'privacyHeading'),
    showOnDashboard: t('showOnDashboard', 'showOnDashboard'),
    topMessage: t('topMessage', 'topMessage'),
    trevvo: t('trevvo', 'trevvo'),
    terms: {
      missing: t('missing', 'missing'),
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
    currentJourney: t('currentJourney', 'currentJourney'),
    suggestions: t('suggestions', 'suggestions'),
    alternativeType: {
      detour: t('detour', 'detour'),
      earlier: t('earlier', 'earlier'),
      later: t('later', 'later'),
      newDestination: t('newDestination', 'newDestination'),
      newOrigin: t('newOrigin', 'newOrigin'),
      same: t('same', 'same'),
      scheduleBeaten: t('scheduleBeaten', 'scheduleBeaten'),
      unknown: t('unknown', 'unknown'),
    },
    header: {
      content: t('content', 'content'),
      title: t('Er is een storing op je vaste route!', 'There is a disruption on your regular route!'),
    },
    suggestion: {
      departureTime: t('departureTime', 'departureTime'),
      error: {
        message: t(
          'Er ging iets mis bij het ophalen van je persoonlijke reisalternatieven.',
          'Could not retrieve your personal journey alternatives.',
        ),
      },
    },
  },
  widget: {
    isRefreshingPrerequisites: t('isRefreshingPrerequisites', 'isRefreshingPrerequisites'),
    label: t('label', 'label'),
    notSignedInWarning: t('notSignedInWarning', 'notSignedInWarning'),
    permissionForLocationAlwaysMissing: t('permissionForLocationAlwaysMissing', 'permissionForLocationAlwaysMissing'),
    permissionForLocationMissing: t('permissionForLocationMissing', 'permissionForLocationMissing'),
    permissionForMotionMissing: t('permissionForMotionMissing', 'permissionForMotionMissing'),
    permissionForNotificationsMissing: t('permissionForNotificationsMissing', 'permissionForNotificationsMissing'),
    settingsCheckError: t('settingsCheckError', 'settingsCheckError'),
    settingsNotCompleteWarning: t('settingsNotCompleteWarning', 'settingsNotCompleteWarning'),
  },
};
