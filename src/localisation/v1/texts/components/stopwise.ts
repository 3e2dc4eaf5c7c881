import { t } from '@/localisation/textPair';

export const stopwise = {
  explanationModal: {
    notAvailable: t('Not available', 'Not available'),
  },
  quayAccessibility: {
    accessibility: t('Accessibility', 'Accessibility'),
    directionOnMap: t('Direction on map', 'Direction on map'),
    noAccessibilityRating: t('No accessibility rating', 'No accessibility rating'),
    noAccessibilityRatingReason: {
      isFerry: t('Is ferry', 'Is ferry'),
      isTrain: t('Is train', 'Is train'),
      noInformation: t('No information', 'No information'),
    },
    quayHeight: {
      hasAccessRoute: t('Has access route', 'Has access route'),
      hasLift: t('Has lift', 'Has lift'),
      hasQuayRamp: t('Has quay ramp', 'Has quay ramp'),
      isStreetLevel: t('Is street level', 'Is street level'),
      kerbEqual: t('Kerb equal', 'Kerb equal'),
      kerbLowEnough: t('Kerb low enough', 'Kerb low enough'),
      kerbTooHigh: t('Kerb too high', 'Kerb too high'),
      noMaxHeight: t('No max height', 'No max height'),
      openDisruptions: t('Open disruptions', 'Open disruptions'),
      title: t('Title', 'Title'),
      unknownKerbHeight: t('Unknown kerb height', 'Unknown kerb height'),
      unknownKerbHeightNoMax: t('Unknown kerb height no max', 'Unknown kerb height no max'),
    },
    quayWidth: {
      isFerry: t('Is ferry', 'Is ferry'),
      title: t('Title', 'Title'),
      tooNarrow: t('Too narrow', 'Too narrow'),
      unknownWidth: t('Unknown width', 'Unknown width'),
      wideEnough: t('Wide enough', 'Wide enough'),
      widthEqual: t('Width equal', 'Width equal'),
    },
    ramp: {
      rampNotNeeded: t('Ramp not needed', 'Ramp not needed'),
      useRamp: t('Use ramp', 'Use ramp'),
    },
    rampHeight: {
      isFerryMetroTrain: t('Is ferry metro train', 'Is ferry metro train'),
      isMetroTrain: t('Is metro train', 'Is metro train'),
      stepEqual: t('Step equal', 'Step equal'),
      stepLowEnough: t('Step low enough', 'Step low enough'),
      stepTooHigh: t('Step too high', 'Step too high'),
      title: t('Title', 'Title'),
      undefinedMobilityAid: t('Undefined mobility aid', 'Undefined mobility aid'),
      unknownKerbHeight: t('Unknown kerb height', 'Unknown kerb height'),
      unknownTransportMode: t('Unknown transport mode', 'Unknown transport mode'),
    },
    rampWidth: {
      isFerryMetroTrain: t('Is ferry metro train', 'Is ferry metro train'),
      isMetroTrain: t('Is metro train', 'Is metro train'),
      title: t('Title', 'Title'),
      tooNarrow: t('Too narrow', 'Too narrow'),
      unknownWidth: t('Unknown width', 'Unknown width'),
      wideEnough: t('Wide enough', 'Wide enough'),
      widthEqual: t('Width equal', 'Width equal'),
    },
    simpleRatingReason: {
      isFerry: t('Is ferry', 'Is ferry'),
      isMetro: t('Is metro', 'Is metro'),
    },
    vehicleHeight: {
      isFerryMetroTrain: t('Is ferry metro train', 'Is ferry metro train'),
      isMetroTrain: t('Is metro train', 'Is metro train'),
      noMaxHeight: t('No max height', 'No max height'),
      stepEqual: t('Step equal', 'Step equal'),
      stepLowEnough: t('Step low enough', 'Step low enough'),
      stepTooHigh: t('Step too high', 'Step too high'),
      title: t('Title', 'Title'),
      unknownKerbHeight: t('Unknown kerb height', 'Unknown kerb height'),
      unknownKerbHeightNoMax: t('Unknown kerb height no max', 'Unknown kerb height no max'),
      unknownTransportMode: t('Unknown transport mode', 'Unknown transport mode'),
    },
  },
  quayDetails: {
    quayType: {
      calamity: t('Calamity', 'Calamity'),
      season: t('Season', 'Season'),
      temporary: t('Temporary', 'Temporary'),
    },
  },
  quayDetailsModal: {
    modalHeader: t('Modal header', 'Modal header'),
  },
  quayFeedback: {
    mail: {
      body: t('Body', 'Body'),
      subject: t('Subject', 'Subject'),
    },
    menuTitle: t('Menu title', 'Menu title'),
    whatsApp: {
      error: t('Error', 'Error'),
      initialText: t('Initial text', 'Initial text'),
      quayId: t('Quay id', 'Quay id'),
    },
  },
  ratingExplanationPressable: {
    linkText: t('Link text', 'Link text'),
  },
  scoreExplanationModal: {
    headerTitle: t('Header title', 'Header title'),
  },
  scoreExplanationPressable: {
    linkText: t('Link text', 'Link text'),
  },
  stopAccessibility: {
    direction: t('Direction', 'Direction'),
    errorTrains: t('Error trains', 'Error trains'),
    noQuaysError: t('No quays error', 'No quays error'),
    noQuaysFound: t('No quays found', 'No quays found'),
    platform: {
      bus: t('Bus', 'Bus'),
      subway: t('Subway', 'Subway'),
      tram: t('Tram', 'Tram'),
    },
  },
  stopExplanationPressable: {
    linkText: t('Link text', 'Link text'),
  },
  stopWidthExplanationModal: {
    headerTitle: t('Header title', 'Header title'),
  },
};
