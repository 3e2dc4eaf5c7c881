/*
 * Works out the trips of a flex product for one month from random draws and the city's timetable,
 * rather than reading them from a store. For each day ridesOn draws a journey out and back, rides
 * that have not yet arrived are dropped, and charge prices the rest. The draws of a day share one
 * generator, so their order matters: adding or moving one changes what is drawn after it.
 */
import { DateTime } from 'luxon';
import { faresOf } from '../city/journeys/fares';
import type { Ride } from '../city/journeys/Plan';
import type { Route } from '../city/network/line';
import { createRandom, type Random } from '../city/random';
import { theCity } from '../city/theCity';
import { Calendar } from '../city/timetable/Calendar';
import { Timetable } from '../city/timetable/Timetable';
import type { Flex, FlexProduct } from './customer';

/** Amounts are in cents. */
export interface FlexTrip {
  checkIn: { stop: string; time: DateTime };
  /** Absent where the traveller forgot. */
  checkOut?: { stop: string; time: DateTime };
  operator: string;
  /**
   * The price before the discount is taken off.
   */
  fare: number;
  discount: number;
}

/** So many whole months before the present one are known. */
export const monthsKept = 3;
const fareWithoutCheckOut = 400;
const peakHours = [7, 8, 16, 17];

/** The trips of a month that have ended by now, the earliest first: the same at every asking. */
export function flexTripsOf(product: FlexProduct, month: DateTime, now: DateTime): FlexTrip[] {
  const timetable = new Timetable(new Calendar(now.zone));
  const days = Array.from({ length: month.daysInMonth! }, (_, index) => month.startOf('month').plus({ days: index }));
  return days.flatMap((day) => {
    // The seed holds the product and the date but not the present time, so asking later adds trips
    // without altering earlier ones.
    const random = createRandom(`trips/${product.id}/${day.toISODate()}`);
    return ridesOn(day, product, timetable, random)
      .filter(({ trip, alight }) => trip.arrivesAt(alight) < now.toMillis())
      .map((ride) => charge(ride, product, random.chance(0.03), now));
  });
}

export function costsOf(trips: FlexTrip[]): number {
  return trips.reduce((sum, { fare, discount }) => sum + fare - discount, 0);
}

/** Out in the morning and back in the afternoon, or nothing. */
function ridesOn(day: DateTime, { flex }: FlexProduct, timetable: Timetable, random: Random): Ride[] {
  if (!random.chance(flex.travelChance)) return [];
  const lineNumber = random.pick(flex.lines);
  const [outbound, inbound] = theCity().lines.find(({ number }) => number === lineNumber)!.routes;
  const board = random.whole(0, 3);
  const alight = board + random.whole(3, 8);
  // The ride back mirrors the ride out. With 20 quays last is 19, so boarding at 2 and alighting
  // at 7 becomes boarding at 12 and alighting at 17.
  const last = outbound!.quays.length - 1;

  const take = (route: Route, from: number, to: number, hour: number): Ride[] => {
    // The minute is drawn before the timetable is searched, so a ride out that finds no trip does
    // not shift the draws for the ride back.
    const ready = day.set({ hour, minute: random.whole(0, 59) });
    const [trip] = timetable.tripsLeaving(route, from, ready.toMillis(), ready.plus({ hours: 1 }).toMillis());
    return trip ? [{ trip, board: from, alight: to }] : [];
  };
  return [
    ...take(outbound!, board, alight, random.whole(7, 10)),
    ...take(inbound!, last - alight, last - board, random.whole(15, 19)),
  ];
}

function charge(ride: Ride, { flex }: FlexProduct, forgotCheckOut: boolean, { zone }: DateTime): FlexTrip {
  const { trip, board, alight } = ride;
  const at = (call: number, millis: number) => ({
    stop: trip.route.quays[call]!.stop.name,
    time: DateTime.fromMillis(millis, { zone }),
  });
  const start = { checkIn: at(board, trip.departsAt(board)), operator: trip.route.line.operator.name };
  if (forgotCheckOut) return { ...start, fare: fareWithoutCheckOut, discount: 0 };

  const fare = faresOf([ride])!.fullPriceEuroCents!;
  // Rounded to whole cents: a fare of 333 at 0.2 gives 66.6, so 67 is taken off.
  const discount = Math.round(fare * discountAt(start.checkIn.time, flex));
  return { ...start, checkOut: at(alight, trip.arrivesAt(alight)), fare, discount };
}

/**
 * Judged by the hour of check-in, in the zone of now. Weekdays 1 to 5 are Monday to Friday, and
 * hour 8 lasts until 8:59. Without an offPeakDiscount the ordinary discount holds at all hours.
 */
function discountAt({ weekday, hour }: DateTime, { discount, offPeakDiscount = discount }: Flex): number {
  return weekday <= 5 && peakHours.includes(hour) ? discount : offPeakDiscount;
}
