export interface FareInfo {
  fullPriceEuroCents: number | null;
  fareLegs: FareLeg[];
}

/** A part of the journey that is priced separately. */
export interface FareLeg {
  fromStopName: string;
  toStopName: string;
  operators: string[];
  fares: Fare[];
}

export interface Fare {
  euroCents: number | null;
  isReduced?: boolean;
  fareClassType: 'Second' | 'First' | 'Unknown';
}
