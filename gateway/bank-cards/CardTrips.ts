import type { DateTime } from 'luxon';
import type { TripDto } from '@/features/bank-card/public/back-office/emvDtos';
import { priceOf } from '../city/journeys/fares';
import type { Ride } from '../city/journeys/Plan';
import { veluno } from '../city/network/operators';
import { createRandom } from '../city/random';
import { theCity } from '../city/theCity';
import { Calendar } from '../city/timetable/Calendar';
import { Timetable } from '../city/timetable/Timetable';
import type { Clock, OfficeContext } from '../office';
import type { BankCard, Outing } from './bankCards';

/** How long the back office keeps a trip. */
const keptMonths = 18;
/** What a trip costs whose one end is unknown. */
const correctionFareInCents = 400;
const minute = 60_000;

/** The trips of the bank cards: their outings, made with the vehicles of the timetable. All lists begin with the newest. */
export class CardTrips {
  private readonly clock: Clock;
  private readonly timetable: Timetable;

  constructor({ clock }: OfficeContext) {
    this.clock = clock;
    this.timetable = new Timetable(new Calendar(clock.now().zone));
  }

  between(card: BankCard, from: DateTime, until: DateTime): TripDto[] {
    return this.daysOf(card)
      .filter((day) => day.endOf('day') >= from && day <= until)
      .flatMap((day) => card.outings.flatMap((outing) => this.tripsOf(card, outing, day)));
  }

  /** The trips of the last time that the card made this outing. */
  latest(card: BankCard, outing: Outing): TripDto[] {
    const day = this.daysOf(card).find(({ weekday }) => outing.weekdays.includes(weekday))!;
    return this.tripsOf(card, outing, day);
  }

  private daysOf({ restDays, outings }: BankCard): DateTime[] {
    const today = this.clock.now().startOf('day');
    const keptDays = today.diff(today.minus({ months: keptMonths }), 'days').days;
    const days = Array.from({ length: keptDays - restDays }, (_, back) => today.minus({ days: restDays + back }));
    // A card has been blocked since the day that wasn't paid.
    const unpaid = outings.find(({ mishap }) => mishap === 'unpaid');
    return unpaid ? days.slice(days.findIndex(({ weekday }) => unpaid.weekdays.includes(weekday))) : days;
  }

  private tripsOf(card: BankCard, outing: Outing, day: DateTime): TripDto[] {
    if (!outing.weekdays.includes(day.weekday)) return [];
    const [out, back] = ([0, 1] as const).map((way) => {
      const tripId = Number(`${day.toFormat('yyMMdd')}${card.outings.indexOf(outing)}${way}`);
      return this.write(this.rideOf(card, outing, day, way), tripId);
    });
    return [withMishap(back!, outing), out!];
  }

  /** Always between the same stops, but not always with the same vehicle. */
  private rideOf(card: BankCard, { mode, hours }: Outing, day: DateTime, way: 0 | 1): Ride {
    const lines = theCity().lines.filter((line) => line.operator === veluno && line.mode === mode && !line.isNight);
    const route = createRandom(`${card.xBot}/${mode}`).pick(lines).routes[way]!;
    const board = Math.floor(route.quays.length / 4);
    const alight = route.quays.length - 1 - board;

    const lateness = createRandom(`${card.xBot}/${day.toISODate()}/${way}`).whole(0, 40) * minute;
    const atStop = day.set({ hour: hours[way] }).toMillis() + lateness;
    return { trip: this.timetable.tripsLeaving(route, board, atStop, atStop + 180 * minute)[0]!, board, alight };
  }

  private write(ride: Ride, tripId: number): TripDto {
    const { trip, board, alight } = ride;
    const { line, quays } = trip.route;
    const stopAt = (call: number, moment: number) => ({
      name: quays[call]!.stop.name,
      dateTime: this.timetable.calendar.toText(moment),
    });
    return {
      tripId,
      status: 'Complete',
      departure: stopAt(board, trip.departsAt(board)),
      arrival: stopAt(alight, trip.arrivesAt(alight)),
      operator: line.operator.name,
      modeOfTransport: line.mode,
      lineNumber: line.number,
      fareInCents: Math.round(priceOf([ride])),
    };
  }
}

function withMishap(trip: TripDto, { mishap }: Outing): TripDto {
  const fareInCents = correctionFareInCents;
  if (mishap === 'missed check-in') return { ...trip, status: 'CheckInMissing', departure: undefined, fareInCents };
  if (mishap === 'missed check-out') return { ...trip, status: 'CheckOutMissing', arrival: undefined, fareInCents };
  return trip;
}

export function totalFareOf(trips: TripDto[]): number {
  return trips.reduce((total, { fareInCents = 0 }) => total + fareInCents, 0);
}
