import type { TransportType } from '@/app/travel-information/transportType';

/** The least margins that still give the scores 1, 2 and 3. */
export type Domain = readonly [number, number, number];

/** Our vehicles, and how strictly quays are judged. Lengths are metres. */
export const VelunoConstants = {
  domains: {
    quayHeight: [-0.02, -0.01, 0],
    quayWidth: [-0.05, 0, 0.05],
    vehicleHeight: [-0.02, -0.01, 0],
    rampWidth: [-0.2, 0, 0.05],
    rampHeight: [-0.04, -0.02, 0],
  },
  requiredWidthForRamp: 1.5,
  minRampLength: 0.83,
  /** Of the floor, above the road. */
  vehicleHeight: { Bus: 0.23, Tram: 0.29 },
  /** The steepest slope that an aid manages, in degrees. */
  maxRampAngle: {
    electricWheelchair: 7.1,
    mobilityScooter: 7.1,
    manualWheelchair: 4.8,
    walker: 4.8,
    walkingStick: 4.8,
    noAid: 4.8,
  },
} as const;

export function isVehicleWithHeight(transportType: TransportType): transportType is 'Bus' | 'Tram' {
  return transportType in VelunoConstants.vehicleHeight;
}
