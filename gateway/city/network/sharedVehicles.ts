import type { Coordinate } from '../geography/plane';

export type SharedModality = 'publicBicycle' | 'publicElectricBicycle' | 'publicMoped';

/** A rental station, a virtual one (painted on the pavement), or the fleet that stands freely in one district. */
export interface SharedVehicleLocation {
  id: string;
  kind: 'Rentalstation' | 'Virtualstation' | 'Freefloating';
  brand: string;
  coordinate: Coordinate;
  street: string;
  houseNumber: string;
  place: string;
  zipCode: string;
  fleets: SharedFleet[];
}

export interface SharedFleet {
  modality: SharedModality;
  vehicles: SharedVehicle[];
}

export interface SharedVehicle {
  id: string;
  name: string;
  coordinate: Coordinate;
  status: 'Available' | 'Reserved' | 'Disabled';
  /** Percent; absent on vehicles without a battery. */
  stateOfCharge?: number;
  /** Kilometres an hour; absent on vehicles without a motor. */
  maxSpeed?: number;
}
