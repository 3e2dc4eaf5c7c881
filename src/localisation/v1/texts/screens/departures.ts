import { t } from '@/localisation/textPair';

export const departures = {
  abbreviation: {
    meter: t('Meter', 'Meter'),
  },
  addFavorite: t('Add favorite', 'Add favorite'),
  departingLines: {
    tabSelector: {
      accessibilityLabel: t('Accessibility label', 'Accessibility label'),
      departingLinesLabel: t('Departing lines label', 'Departing lines label'),
      nearbyPoisLabel: t('Nearby pois label', 'Nearby pois label'),
    },
  },
  departureBlockVisits: {
    noVisits: t('No visits', 'No visits'),
  },
  errors: {
    networkError: t('Network error', 'Network error'),
    noFavoriteStopsFound: t('No favorite stops found', 'No favorite stops found'),
    noNearbyStopsFound: t('No nearby stops found', 'No nearby stops found'),
    noStopsFound: t('No stops found', 'No stops found'),
    noVisitsFound: t('No visits found', 'No visits found'),
    tryAgain: t('Try again', 'Try again'),
    unknown: t('Unknown', 'Unknown'),
  },
  favoritesTitle: t('Favorites title', 'Favorites title'),
  km: t('Km', 'Km'),
  line: t('Line', 'Line'),
  lines: t('Lines', 'Lines'),
  minutes: t('Minutes', 'Minutes'),
  nearbyTitle: t('Nearby title', 'Nearby title'),
  noFavorites: t('No favorites', 'No favorites'),
  searchbar: {
    placeholder: t('Placeholder', 'Placeholder'),
  },
  showLess: t('Show less', 'Show less'),
  showMore: t('Show more', 'Show more'),
  switch: {
    a11yLabel: t('A11y label', 'A11y label'),
  },
  tip1: t('Tip1', 'Tip1'),
  tip2: t('Tip2', 'Tip2'),
  title: t('Title', 'Title'),
  trainDeparture: t('Train departure', 'Train departure'),
  wheelChairAccessible: {
    stop: {
      text: t('Text', 'Text'),
    },
    title: t('Title', 'Title'),
  },
};
