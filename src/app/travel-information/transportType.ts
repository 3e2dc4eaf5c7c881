/** Means of transport as journeys, legs, lines and stops name them. */
export type TransportType =
  | 'Bus'
  | 'Tram'
  | 'Metro'
  | 'Ferry'
  | 'Train'
  | 'PublicTaxi'
  | 'Walk'
  | 'PrivateBicycle'
  | 'PrivateElectricBicycle'
  | 'PrivateMoped'
  | 'PublicBicycle'
  | 'PublicElectricBicycle'
  | 'PublicMoped'
  | 'Escalator'
  | 'Elevator'
  | 'Unknown';
