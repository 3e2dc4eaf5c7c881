import { t } from '@/localisation/textPair';

export const navigation = {
  back: t('Terug', 'Back'),
  departures: {
    accessibilityLabel: t('Vertrektijden, tab 2 van 5', 'Departures, tab 2 of 5'),
    title: t('Vertrektijden', 'Departures'),
  },
  map: {
    accessibilityLabel: t('Kaart, tab 3 van 5', 'Map, tab 3 of 5'),
    title: t('Kaart', 'Map'),
  },
  menu: {
    accessibilityLabel: t('Meer, tab 5 van 5', 'More, tab 5 of 5'),
    title: t('Meer', 'More'),
  },
  modals: {
    locationRequiredPrompt: {
      title: t('Locatie vereist', 'Location required'),
    },
  },
  planner: {
    accessibilityLabel: t('Reisplanner, tab 1 van 5', 'Trip planner, tab 1 of 5'),
    title: t('Reisplanner', 'Trip planner'),
  },
  shop: {
    accessibilityLabel: t('Tickets, tab 4 van 5', 'Tickets, tab 4 of 5'),
    title: t('Tickets', 'Tickets'),
  },
};
