import { t } from '@/localisation/textPair';

export const planner = {
  alternative: t('Alternatief', 'Alternative'),
  arrival: t('Aankomst', 'Arrival'),
  arrivalBtn: {
    text: t('Aankomst {0}', 'Arrival {0}'),
  },
  arriveBtn: t('Aankomst', 'Arrival'),
  cancelled: t('Rijdt niet', 'Cancelled'),
  chooseMoped: {
    title: t('Kies een deelscooter', 'Choose a shared scooter'),
  },
  choosePickup: {
    accept: t('Selecteer deze {vehicle}', 'Select this {vehicle}'),
    title: t('Kies een ophaallocatie', 'Choose a pick-up location'),
  },
  departBtn: t('Vertrek', 'Departure'),
  departure: t('Vertrek', 'Departure'),
  departureBtn: {
    text: t('Vertrek {0}', 'Departure {0}'),
  },
  errors: {
    default: t('Deze reis plannen is momenteel niet mogelijk', 'Planning this trip is not possible at the moment'),
    excludedTravelModes: t(
      'Alle vervoersmiddelen staan uit. Zet er minstens een aan.',
      'All means of transport are off. Turn on at least one.',
    ),
    identicalFromTo: t(
      'Je vertrek- en aankomstlocatie zijn hetzelfde',
      'Your departure and arrival locations are the same',
    ),
    identicalFromVia: t(
      'Je vertreklocatie en tussenstop zijn hetzelfde',
      'Your departure location and stopover are the same',
    ),
    identicalViaTo: t(
      'Je tussenstop en aankomstlocatie zijn hetzelfde',
      'Your stopover and arrival location are the same',
    ),
    invalidDatetime: t(
      'De datum ligt te ver in het verleden of in de toekomst',
      'The date is too far in the past or future',
    ),
    networkError: t(
      'Er is een netwerkfout opgetreden, controleer je internetverbinding',
      'A network error has occurred, please check your internet connection',
    ),
    noJourneysFound: t('Er zijn geen reizen gevonden', 'No journeys were found'),
    noJourneysFoundVeluno: t(
      'Er zijn geen reizen gevonden met alleen Veluno',
      'No journeys were found with Veluno only',
    ),
    noJourneysPossible: t('Er zijn geen reizen gevonden', 'No journeys were found'),
    noRentalLocationsAtArrival: t(
      'Geen huurlocaties gevonden bij aankomst',
      'No rental locations found at the arrival',
    ),
    noRentalLocationsAtDeparture: t(
      'Geen huurlocaties gevonden nabij het vertrek',
      'No rental locations found near the departure',
    ),
    noStopsNearArrival: t(
      'Er zijn geen haltes in de buurt van je aankomstlocatie',
      'There are no stops near your arrival location',
    ),
    noStopsNearDeparture: t(
      'Er zijn geen haltes in de buurt van je vertreklocatie',
      'There are no stops near your departure location',
    ),
    tryAgain: t('Probeer het opnieuw', 'Please try again'),
    unknown: t('Er is een onbekende fout opgetreden', 'An unknown error has occurred'),
    withinWalkingDistance: t(
      'Je bent er zo: dit is op loopafstand',
      'You are almost there: it is within walking distance',
    ),
  },
  from: t('Van', 'From'),
  options: {
    maasFirstMileWarning: t(
      'Met deelvervoer kun je geen eigen voertuig meenemen.',
      'You cannot bring your own vehicle when you use shared mobility.',
    ),
  },
  optionsBtn: {
    text: t('Reisopties', 'Journey options'),
  },
  setToNowBtn: {
    text: t('Nu', 'Now'),
  },
  stop: {
    plural: t('haltes', 'stops'),
    singular: t('halte', 'stop'),
  },
  switch: {
    a11yLabel: t('Wissel vertrek en aankomst om', 'Swap departure and arrival'),
  },
  to: t('Naar', 'To'),
  today: t('Vandaag', 'Today'),
  tomorrow: t('Morgen', 'Tomorrow'),
  transferLabel: t('overstap', 'transfer'),
  transfersLabel: t('overstappen', 'transfers'),
  travelTime: t('Reistijd', 'Travel time'),
  via: t('Via', 'Via'),
  wheelchairAccessible: t('Rolstoeltoegankelijk', 'Wheelchair accessible'),
  yesterday: t('Gisteren', 'Yesterday'),
};
