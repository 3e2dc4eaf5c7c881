import { t } from '@/localisation/textPair';

export const emv = {
  bearerSettings: {
    bearerColor: {
      alertYellow: t('alertYellow', 'alertYellow'),
      attentionOrange: t('attentionOrange', 'attentionOrange'),
      bloodOrange: t('bloodOrange', 'bloodOrange'),
      deepOcean: t('deepOcean', 'deepOcean'),
      skyBlue: t('skyBlue', 'skyBlue'),
      successGreen: t('successGreen', 'successGreen'),
      unknown: t('unknown', 'unknown'),
    },
    bearerColorInfo: {
      accessibilityLabel: t('accessibilityLabel', 'accessibilityLabel'),
    },
  },
  debt: {
    fulfillDebtUrl: t('fulfillDebtUrl', 'fulfillDebtUrl'),
    dashboard: {
      description: t('description', 'description'),
      title: t('Let op: je hebt te weinig betaald', 'Warning: you have outstanding charges'),
    },
    trips: {
      description: t('description', 'description'),
      outstandingAmount: t('outstandingAmount', 'outstandingAmount'),
      title: t('title', 'title'),
      traveledWith: t('traveledWith', 'traveledWith'),
      fulfillDebtButton: {
        text: t('text', 'text'),
      },
      notFound: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
    },
  },
  missedCkiCko: {
    refundUrl: t('refundUrl', 'refundUrl'),
    dashboard: {
      description: t('description', 'description'),
      title: t('Let op: je bent vergeten in- of uit te checken.', 'Warning: you forgot to check in or out.'),
    },
    missed: {
      arrival: t('Niet uitgecheckt', 'Missed check out'),
      departure: t('Niet ingecheckt', 'Missed check in'),
    },
    pending: {
      arrival: t('Check-out nog niet bekend', 'Check out still unknown'),
      departure: t('Check-in nog niet bekend', 'Check in still unknown'),
    },
    trips: {
      description: t('description', 'description'),
      title: t('title', 'title'),
      notFound: {
        message: t('message', 'message'),
        secondaryMessage: t('secondaryMessage', 'secondaryMessage'),
      },
      refundButton: {
        text: t('text', 'text'),
      },
    },
    unknown: {
      arrival: t('Check-out locatie onbekend', 'Check out location unknown'),
      departure: t('Check-in locatie onbekend', 'Check in location unknown'),
    },
  },
};
