import type { DateTime } from 'luxon';
import type { Line } from '@/features/departures/public/lines/Line';

export type TripSide = 'departure' | 'arrival';

/** A check-in or check-out. A pending one may still come in; a missing one won't. */
export interface StopAtTime {
  status: 'missing' | 'complete' | 'pending';
  name?: string;
  dateTime?: DateTime;
}

export class Trip {
  constructor(
    readonly id: number,
    readonly line: Line,
    readonly departure: StopAtTime,
    readonly arrival: StopAtTime,
    readonly fareInCents: number | undefined,
  ) {}

  get uniqueKey(): string {
    return String(this.id);
  }

  get date(): DateTime | undefined {
    return this.departure.dateTime ?? this.arrival.dateTime;
  }
}

export class TripWithDebt extends Trip {
  constructor(
    readonly debtInCents: number,
    ...trip: ConstructorParameters<typeof Trip>
  ) {
    super(...trip);
  }

  static fromTrip({ id, line, departure, arrival, fareInCents }: Trip, debtInCents: number): TripWithDebt {
    return new TripWithDebt(debtInCents, id, line, departure, arrival, fareInCents);
  }
}

/** The card that made a payment, and the trips that it paid for. */
export interface TransactionTravelDetails {
  xBot: string;
  trips: Trip[];
}

export interface TravelHistory {
  trips: Trip[];
  /** Null on the last page. */
  nextPage: number | null;
}

export interface Debt {
  debtInCents: number;
  relatedTrips: TripWithDebt[];
}

/** The trips with a missed check-in or check-out. */
export interface MissedCkiCko {
  trips: Trip[];
}
