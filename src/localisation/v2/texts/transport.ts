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
  Bicycle: t('Bicycle', 'Bicycle'),
  Bus: t('Bus', 'Bus'),
  Car: t('Car', 'Car'),
  Elevator: t('Elevator', 'Elevator'),
  Escalator: t('Escalator', 'Escalator'),
  Ferry: t('Ferry', 'Ferry'),
  genericVehicle: t('genericVehicle', 'genericVehicle'),
  PrivateBicycle: t('PrivateBicycle', 'PrivateBicycle'),
  PrivateElectricBicycle: t('PrivateElectricBicycle', 'PrivateElectricBicycle'),
  PrivateMoped: t('PrivateMoped', 'PrivateMoped'),
  PublicBicycle: t('PublicBicycle', 'PublicBicycle'),
  PublicElectricBicycle: t('PublicElectricBicycle', 'PublicElectricBicycle'),
  PublicMoped: t('PublicMoped', 'PublicMoped'),
  PublicTaxi: t('PublicTaxi', 'PublicTaxi'),
  Subway: t('Subway', 'Subway'),
  Train: t('Train', 'Train'),
  Tram: t('Tram', 'Tram'),
  Unknown: t('Unknown', 'Unknown'),
  Walk: t('Walk', 'Walk'),
  Walking: t('Walking', 'Walking'),
};
