import type { JourneyLeg } from '@/app/travel-information/journey';
import { Area } from '@/design-system/map/geo/Area';
import { mapLegRouteToArea } from '../legs/legPoints';

/** The legs, and the last one once more for the card of the final destination. */
export function includeFinalDestinationLeg(legs: JourneyLeg[]): JourneyLeg[] {
  const last = legs.at(-1);
  return last ? [...legs, { ...last, id: `${last.id ?? ''}final-destination` }] : [];
}

/** A leg without an id is known by its position. The first one where none is found. */
export function findLegIndex(legs: JourneyLeg[], legId: string): number {
  return Math.max(
    0,
    legs.findIndex(({ id }, position) => (id ?? String(position)) === legId),
  );
}

/** What the map shows of a card: enough streets round a short leg to have a name in view. */
export function getLegArea(leg: JourneyLeg, isFinalCard: boolean): Area | undefined {
  const area = getExactArea(leg, isFinalCard);
  return area?.merge(Area.fromCoordinate(area.approxCenter, 0.0015));
}

function getExactArea({ specialLegAction, arrival, route }: JourneyLeg, isFinalCard: boolean): Area | undefined {
  if (specialLegAction !== 'None') return Area.fromCoordinate(arrival.coordinate);
  const end = route?.geography.at(-1);
  if (!end) return undefined;
  return isFinalCard ? Area.fromCoordinate(end) : mapLegRouteToArea(route);
}
