import { t } from '@/localisation/textPair';

export const disruptionCategories = {
  delays: t('Vertragingen', 'Delays'),
  diversions: t('Omleidingen', 'Diversions'),
  unplanned: t('Storingen', 'Disruptions'),
};

export const domain = {
  compassDirection: {
    east: t('oost', 'east'),
    north: t('noord', 'north'),
    northEast: t('noordoost', 'northeast'),
    northWest: t('noordwest', 'northwest'),
    south: t('zuid', 'south'),
    southEast: t('zuidoost', 'southeast'),
    southWest: t('zuidwest', 'southwest'),
    west: t('west', 'west'),
  },
  emv: {
    bearerType: {
      card: t('betaalpas', 'card'),
      other: t('anders', 'other'),
      phone: t('telefoon', 'phone'),
      watch: t('smartwatch', 'smartwatch'),
    },
  },
  line: t('lijn', 'line'),
  lines: t('lijnen', 'lines'),
  locationsEvent: {
    dateFilterCategoryTitle: t('Datum', 'Date'),
  },
};

export const linePublicTransport = {
  bus: t('Bus', 'Bus'),
  ferry: t('Veerpont', 'Ferry'),
  subway: t('Metro', 'Metro'),
  train: t('Trein', 'Train'),
  tram: t('Tram', 'Tram'),
  unknown: t('Onbekend', 'Unknown'),
};

export const locationTypes = {
  address: t('Adres', 'Address'),
  geolocation: t('Locatie', 'Location'),
  latLongLocation: t('Punt op de kaart', 'Point on the map'),
  place: t('Plaats', 'Place'),
  poi: t('Bezienswaardigheid', 'Point of interest'),
  postcode: t('Postcode', 'Postcode'),
  station: t('Station', 'Station'),
  stop: t('Halte', 'Stop'),
  street: t('Straat', 'Street'),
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
  bus: t('bussen', 'buses'),
  car: t("auto's", 'cars'),
  ferry: t('veren', 'ferries'),
  privateBicycle: t('fietsen', 'bicycles'),
  privateMoped: t('scooters', 'mopeds'),
  publicBicycle: t('huurfietsen', 'rental bikes'),
  publicElectricBicycle: t('elektrische huurfietsen', 'electric rental bikes'),
  publicMoped: t('elektrische huurscooters', 'electric rental scooters'),
  subway: t("metro's", 'metros'),
  train: t('treinen', 'trains'),
  tram: t('trams', 'trams'),
};
