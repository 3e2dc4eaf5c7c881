import { t } from '@/localisation/textPair';

export const widgets = {
  halte: {
    addHalteBtn: t('Add halte btn', 'Add halte btn'),
    noHaltes: t('No haltes', 'No haltes'),
    title: t('Title', 'Title'),
  },
  nearbyStops: {
    noNearbyStops: t('No nearby stops', 'No nearby stops'),
    title: t('Title', 'Title'),
  },
  route: {
    addRouteBtn: t('Add route btn', 'Add route btn'),
    noRoutes: t('No routes', 'No routes'),
    title: t('Title', 'Title'),
  },
  saldochecker: {
    addChipCard: t('Add chip card', 'Add chip card'),
    cardNumberInvalid: t('Card number invalid', 'Card number invalid'),
    cardNumberRemoved: t('Card number removed', 'Card number removed'),
    cardNumberSaved: t('Card number saved', 'Card number saved'),
    checkChipCard: t('Check chip card', 'Check chip card'),
    chipCardNumber: t('Chip card number', 'Chip card number'),
    errors: {
      BusinessCard: t('Business card', 'Business card'),
      Invalid: t('Invalid', 'Invalid'),
      NotFound: t('Not found', 'Not found'),
    },
    fillCardNumber: t('Fill card number', 'Fill card number'),
    noChipCard: t('No chip card', 'No chip card'),
    placeholder: t('Placeholder', 'Placeholder'),
    title: t('Title', 'Title'),
    updatedUntil: t('Updated until', 'Updated until'),
    yourBalance: t('Your balance', 'Your balance'),
    yourCard: t('Your card', 'Your card'),
  },
};
