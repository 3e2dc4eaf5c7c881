import type { Fare, FareInfo, FareLeg } from '@/app/travel-information/fare';
import type { Ride } from './Plan';

/** Euro cents. */
const boardingFare = 112;
const fareByKilometre = 20.4;
const reduction = 0.34;
const firstClassFactor = 1.7;

/** One price for each stretch with the same operator; nothing for a journey without rides. */
export function faresOf(rides: readonly Ride[]): FareInfo | null {
  if (rides.length === 0) return null;
  const stretches: Ride[][] = [];
  for (const ride of rides) {
    const current = stretches.at(-1);
    if (current && operatorOf(current[0]!) === operatorOf(ride)) current.push(ride);
    else stretches.push([ride]);
  }
  const fareLegs = stretches.map(fareLeg);
  return { fullPriceEuroCents: fareLegs.reduce((sum, { fares }) => sum + fares[0]!.euroCents!, 0), fareLegs };
}

function fareLeg(rides: Ride[]): FareLeg {
  const [first, last] = [rides[0]!, rides.at(-1)!];
  const price = priceOf(rides);
  const isTrain = first.trip.route.line.mode === 'Train';
  return {
    fromStopName: first.trip.route.quays[first.board]!.stop.name,
    toStopName: last.trip.route.quays[last.alight]!.stop.name,
    operators: [operatorOf(first)],
    fares: isTrain
      ? [...bothFares(price, 'Second'), ...bothFares(price * firstClassFactor, 'First')]
      : bothFares(price, 'Unknown'),
  };
}

/** The full price, then the reduced one. */
function bothFares(price: number, fareClassType: Fare['fareClassType']): Fare[] {
  return [
    { euroCents: Math.round(price), isReduced: false, fareClassType },
    { euroCents: Math.round(price * (1 - reduction)), isReduced: true, fareClassType },
  ];
}

/** Ferries are free. */
export function priceOf(rides: readonly Ride[]): number {
  const paid = rides.filter(({ trip }) => trip.route.line.mode !== 'Ferry');
  const metres = paid.reduce(
    (sum, { trip, board, alight }) => sum + trip.route.distances[alight]! - trip.route.distances[board]!,
    0,
  );
  return paid.length === 0 ? 0 : boardingFare + (metres / 1000) * fareByKilometre;
}

function operatorOf({ trip }: Ride): string {
  return trip.route.line.operator.name;
}
