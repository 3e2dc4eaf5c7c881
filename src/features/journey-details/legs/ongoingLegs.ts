import { DateTime } from 'luxon';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { isPublicTransportType } from '@/features/planner/public/transport/transportTypes';

function areOngoingLegs(legs: JourneyLeg[]): boolean {
  const [departure, arrival] = [legs[0]?.departure, legs.at(-1)?.arrival];
  const start = departure?.realDatetime ?? departure?.datetime;
  const end = arrival?.realDatetime ?? arrival?.datetime;
  if (!start || !end) return false;
  const now = DateTime.now();
  return DateTime.fromISO(start) <= now && now <= DateTime.fromISO(end);
}

/** Whether the leg at this position is the next one that the traveller has to catch. */
export function isUpcomingPublicLeg(position: number, legs: JourneyLeg[], now: DateTime): boolean {
  if (!areOngoingLegs(legs)) return false;
  const upcoming = legs.findIndex(({ modalityModel, departure, departureDatetime }) => {
    const time = departure.realDatetime ?? departureDatetime;
    return isPublicTransportType(modalityModel.transportType) && Boolean(time) && DateTime.fromISO(time!) > now;
  });
  return upcoming === position;
}

export function isBeforeVia(position: number, legs: JourneyLeg[]): boolean {
  return position < legs.findIndex(({ departure }) => departure.isVia);
}
