import { t } from '@/localisation/textPair';

export const planner = {
  alternative: t('Alternative', 'Alternative'),
  arrival: t('Arrival', 'Arrival'),
  arrivalBtn: {
    text: t('Text', 'Text'),
  },
  arriveBtn: t('Arrive btn', 'Arrive btn'),
  cancelled: t('Cancelled', 'Cancelled'),
  chooseMoped: {
    title: t('Title', 'Title'),
  },
  choosePickup: {
    accept: t('Accept', 'Accept'),
    title: t('Title', 'Title'),
  },
  departBtn: t('Depart btn', 'Depart btn'),
  departure: t('Departure', 'Departure'),
  departureBtn: {
    text: t('Text', 'Text'),
  },
  errors: {
    default: t('Default', 'Default'),
    excludedTravelModes: t('Excluded travel modes', 'Excluded travel modes'),
    identicalFromTo: t('Identical from to', 'Identical from to'),
    identicalFromVia: t('Identical from via', 'Identical from via'),
    identicalViaTo: t('Identical via to', 'Identical via to'),
    invalidDatetime: t('Invalid datetime', 'Invalid datetime'),
    networkError: t('Network error', 'Network error'),
    noJourneysFound: t('No journeys found', 'No journeys found'),
    noJourneysFoundVeluno: t('No journeys found veluno', 'No journeys found veluno'),
    noJourneysPossible: t('No journeys possible', 'No journeys possible'),
    noRentalLocationsAtArrival: t('No rental locations at arrival', 'No rental locations at arrival'),
    noRentalLocationsAtDeparture: t('No rental locations at departure', 'No rental locations at departure'),
    noStopsNearArrival: t('No stops near arrival', 'No stops near arrival'),
    noStopsNearDeparture: t('No stops near departure', 'No stops near departure'),
    tryAgain: t('Try again', 'Try again'),
    unknown: t('Unknown', 'Unknown'),
    withinWalkingDistance: t('Within walking distance', 'Within walking distance'),
  },
  from: t('From', 'From'),
  options: {
    maasFirstMileWarning: t('Maas first mile warning', 'Maas first mile warning'),
  },
  optionsBtn: {
    text: t('Text', 'Text'),
  },
  setToNowBtn: {
    text: t('Text', 'Text'),
  },
  stop: {
    plural: t('Plural', 'Plural'),
    singular: t('Singular', 'Singular'),
  },
  switch: {
    a11yLabel: t('A11y label', 'A11y label'),
  },
  to: t('To', 'To'),
  today: t('Today', 'Today'),
  tomorrow: t('Tomorrow', 'Tomorrow'),
  transferLabel: t('Transfer label', 'Transfer label'),
  transfersLabel: t('Transfers label', 'Transfers label'),
  travelTime: t('Travel time', 'Travel time'),
  via: t('Via', 'Via'),
  wheelchairAccessible: t('Wheelchair accessible', 'Wheelchair accessible'),
  yesterday: t('Yesterday', 'Yesterday'),
};
