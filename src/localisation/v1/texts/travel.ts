import { t } from '@/localisation/textPair';

export const disruptionCategories = {
  delays: t('Delays', 'Delays'),
  diversions: t('Diversions', 'Diversions'),
  unplanned: t('Unplanned', 'Unplanned'),
};

export const domain = {
  compassDirection: {
    east: t('East', 'East'),
    north: t('North', 'North'),
    northEast: t('North east', 'North east'),
    northWest: t('North west', 'North west'),
    south: t('South', 'South'),
    southEast: t('South east', 'South east'),
    southWest: t('South west', 'South west'),
    west: t('West', 'West'),
  },
  emv: {
    bearerType: {
      card: t('betaalpas', 'card'),
      other: t('anders', 'other'),
      phone: t('telefoon', 'phone'),
      watch: t('smartwatch', 'smartwatch'),
    },
  },
  line: t('Line', 'Line'),
  lines: t('Lines', 'Lines'),
  locationsEvent: {
    dateFilterCategoryTitle: t('Date filter category title', 'Date filter category title'),
  },
};

export const linePublicTransport = {
  bus: t('Bus', 'Bus'),
  ferry: t('Ferry', 'Ferry'),
  subway: t('Subway', 'Subway'),
  train: t('Train', 'Train'),
  tram: t('Tram', 'Tram'),
  unknown: t('Unknown', 'Unknown'),
};

export const locationTypes = {
  address: t('Address', 'Address'),
  geolocation: t('Geolocation', 'Geolocation'),
  latLongLocation: t('Lat long location', 'Lat long location'),
  place: t('Place', 'Place'),
  poi: t('Poi', 'Poi'),
  postcode: t('Postcode', 'Postcode'),
  station: t('Station', 'Station'),
  stop: t('Stop', 'Stop'),
  street: t('Street', 'Street'),
};

export const mobilityAid = {
  electricWheelchair: t('Elektrische rolstoel', 'Electric wheelchair'),
  manualWheelchair: t('Handrolstoel', 'Manual wheelchair'),
  mobilityScooter: t('Scootmobiel', 'Mobility scooter'),
  noAid: t('Zonder hulpmiddelen', 'Without mobility aid'),
  walker: t('Rollator', 'Walker'),
  walkingStick: t('Wandelstok of krukken', 'Walking stick or crutches'),
};

export const transportModes = {
  bike: t('fiets', 'bicycle'),
  bus: t('bus', 'bus'),
  car: t('auto', 'car'),
  elevator: t('Lift', 'Elevator'),
  escalator: t('Roltrap', 'Escalator'),
  ferry: t('veren', 'ferry'),
  privateBicycle: t('Fiets', 'Bicycle'),
  privateElectricBicycle: t('E-bike', 'E-bike'),
  privateMoped: t('Scooter', 'Moped'),
  publicBicycle: t('Huurfiets', 'Rental bike'),
  publicElectricBicycle: t('Elektrische huurfiets', 'Electric rental bike'),
  publicMoped: t('Elektrische huurscooter', 'Electric rental scooter'),
  subway: t('metro', 'metro'),
  train: t('trein', 'train'),
  tram: t('tram', 'tram'),
  unknown: t('Onbekend', 'Unknown'),
  walk: t('lopen', 'walk'),
  walking: t('lopen', 'walk'),
};

export const transportModesPlural = {
  bus: t('Bus', 'Bus'),
  car: t('Car', 'Car'),
  ferry: t('Ferry', 'Ferry'),
  privateBicycle: t('Private bicycle', 'Private bicycle'),
  privateMoped: t('Private moped', 'Private moped'),
  publicBicycle: t('Public bicycle', 'Public bicycle'),
  publicElectricBicycle: t('Public electric bicycle', 'Public electric bicycle'),
  publicMoped: t('Public moped', 'Public moped'),
  subway: t('Subway', 'Subway'),
  train: t('Train', 'Train'),
  tram: t('Tram', 'Tram'),
};
