import { t } from '@/localisation/textPair';

export const lineTransportType = {
  Bus: t('Bus', 'Bus'),
  Ferry: t('Veer', 'Ferry'),
  Metro: t('Metro', 'Metro'),
  Train: t('Trein', 'Train'),
  Tram: t('Tram', 'Tram'),
  Unknown: t('Lijn', 'Line'),
};

export const productFormula = {
  Intercity: t('Intercity', 'Intercity'),
  Sprinter: t('Sprinter', 'Sprinter'),
};

export const transportType = {
  Bicycle: t('Fiets', 'Bicycle'),
  Bus: t('Bus', 'Bus'),
  Car: t('Auto', 'Car'),
  Elevator: t('Lift', 'Elevator'),
  Escalator: t('Roltrap', 'Escalator'),
  Ferry: t('Veren', 'Ferry'),
  genericVehicle: t('Voertuig', 'vehicle'),
  PrivateBicycle: t('Fiets', 'Bicycle'),
  PrivateElectricBicycle: t('E-bike', 'E-bike'),
  PrivateMoped: t('Scooter', 'Scooter'),
  PublicBicycle: t('Huurfiets', 'Rental bike'),
  PublicElectricBicycle: t('Elektrische huurfiets', 'Electric rental bike'),
  PublicMoped: t('Elektrische huurscooter', 'Electric rental scooter'),
  PublicTaxi: t('Taxi', 'Taxi'),
  Subway: t('Metro', 'Metro'),
  Train: t('Trein', 'Train'),
  Tram: t('Tram', 'Tram'),
  Unknown: t('Onbekend', 'Unknown'),
  Walk: t('Lopen', 'Walk'),
  Walking: t('Lopen', 'Walk'),
};
