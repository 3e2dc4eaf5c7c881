import { t } from '@/localisation/textPair';

export const departures = {
  abbreviation: {
    meter: t('m', 'm'),
  },
  addFavorite: t('Favoriete halte toevoegen', 'Add favorite stop'),
  departingLines: {
    tabSelector: {
      accessibilityLabel: t('Kies wat je wilt zien', 'Choose what you want to see'),
      departingLinesLabel: t('Vertrektijden', 'Departures'),
      nearbyPoisLabel: t('In de buurt', 'Nearby'),
    },
  },
  departureBlockVisits: {
    noVisits: t('Geen vertrektijden in het komende uur', 'No departures in the next hour'),
  },
  errors: {
    networkError: t(
      'Er is een netwerkfout opgetreden, controleer je internetverbinding',
      'A network error has occurred, please check your internet connection',
    ),
    noFavoriteStopsFound: t('Je favoriete haltes zijn niet gevonden', 'Your favorite stops were not found'),
    noNearbyStopsFound: t('Er zijn geen haltes in de buurt gevonden', 'No stops were found nearby'),
    noStopsFound: t('Er zijn geen haltes gevonden', 'No stops were found'),
    noVisitsFound: t('Er zijn geen vertrektijden gevonden', 'No departures were found'),
    tryAgain: t('Probeer het opnieuw', 'Please try again'),
    unknown: t('Er is een onbekende fout opgetreden', 'An unknown error has occurred'),
  },
  favoritesTitle: t('Favoriete haltes', 'Favorite stops'),
  km: t('km', 'km'),
  line: t('Lijn', 'Line'),
  lines: t('Lijnen', 'Lines'),
  minutes: t('min', 'min'),
  nearbyTitle: t('Haltes in de buurt', 'Stops nearby'),
  noFavorites: t('Je hebt nog geen favoriete haltes.', 'You have no favorite stops yet.'),
  searchbar: {
    placeholder: t('Zoek een halte', 'Search for a stop'),
  },
  showLess: t('Toon minder', 'Show less'),
  showMore: t('Toon meer', 'Show more'),
  switch: {
    a11yLabel: t('Wissel van richting', 'Switch direction'),
  },
  tip1: t('Tik op een halte voor alle vertrektijden.', 'Tap a stop to see all departures.'),
  tip2: t('Tik op het hartje om een halte als favoriet op te slaan.', 'Tap the heart to save a stop as a favorite.'),
  title: t('Vertrektijden', 'Departures'),
  trainDeparture: t('Spoor', 'Platform'),
  wheelChairAccessible: {
    stop: {
      text: t('Deze halte is toegankelijk met een rolstoel.', 'This stop is wheelchair accessible. '),
    },
    title: t('Rolstoeltoegankelijk', 'Wheelchair accessible'),
  },
};
