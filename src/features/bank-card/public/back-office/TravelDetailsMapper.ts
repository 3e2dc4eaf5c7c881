/*
 * Checks the back office's answers field by field and builds trips, debts and history pages from
 * them. Faults have two levels: a fault in the answer itself throws a `MapError` and fails the
 * whole answer, while a fault in one trip is caught by `mapReadable` and costs only that trip. The
 * timetable's lines are used to give each trip its full line.
 */
import { DateTime } from 'luxon';
import { isNumber } from '@/app/formatting/numbers';
import type { Line } from '@/features/departures/public/lines/Line';
import { mapToPublicModeOfTransport } from '@/features/planner/public/transport/modes';
import {
  type Debt,
  type MissedCkiCko,
  type StopAtTime,
  type TransactionTravelDetails,
  type TravelHistory,
  Trip,
  type TripSide,
  TripWithDebt,
} from '../trips/Trip';
import { MapError } from './EmvError';
import type {
  DebtDto,
  MissedCkiCkoDto,
  TransactionTravelDetailsDto,
  TravelHistoryDto,
  TripDto,
  TripWithDebtDto,
} from './emvDtos';

/**
 * In small letters, because the status is lowered before it is compared.
 */
const missingStatus = { departure: 'checkinmissing', arrival: 'checkoutmissing' };

/** Turns the back office's answers into the app's records. A trip that can't be read is left out. */
export class TravelDetailsMapper {
  constructor(private readonly lines: readonly Line[]) {}

  mapTransactionTravelDetailsToDomain({ xBot, trips }: TransactionTravelDetailsDto): TransactionTravelDetails {
    if (!xBot) throw mapError('TransactionTravelDetails', 'xBot property is absent');
    return { xBot, trips: this.mapTripsToDomain('TransactionTravelDetails', trips) };
  }

  mapTravelHistoryToDomain({ nextPage, trips }: TravelHistoryDto): TravelHistory {
    // Only undefined is a fault. Null is a valid value that marks the last page, so a test for
    // falsy values would break the end of the history.
    if (nextPage === undefined) throw mapError('TravelHistory', 'nextPage property is absent');
    return { trips: this.mapTripsToDomain('TravelHistory', trips), nextPage };
  }

  mapDebtToDomain(dto: DebtDto): Debt {
    // The total must be readable, or the whole debt fails. A related trip that can't be read is
    // dropped without changing this total, so the listed debts may add up to less.
    const debtInCents = readDebt('Debt', dto);
    if (!Array.isArray(dto.relatedTrips)) throw mapError('Debt', 'relatedTrips property is not an array');
    return { debtInCents, relatedTrips: mapReadable(dto.relatedTrips, (trip) => this.mapTripWithDebtToDomain(trip)) };
  }

  mapMissedCkiCkoToDomain({ trips }: MissedCkiCkoDto): MissedCkiCko {
    return { trips: this.mapTripsToDomain('MissedCkiCko', trips) };
  }

  mapTripsToDomain(label: string, trips: TripDto[] | null | undefined): Trip[] {
    // An absent list is a fault, but an empty one is a valid answer without trips.
    if (trips === undefined || trips === null) throw mapError(label, 'trips property is absent');
    if (!Array.isArray(trips)) throw mapError(label, 'trips property is not an array');
    return mapReadable(trips, (trip) => this.mapTripToDomain(trip));
  }

  mapTripToDomain(dto: TripDto): Trip {
    // A null entry in the list already throws here, and `mapReadable` drops it like any other
    // unreadable trip.
    const { tripId, fareInCents } = dto;
    // Compared with undefined and null explicitly, so that an id of 0 is accepted.
    if (tripId === undefined || tripId === null) throw mapError('Trip', 'tripId property is absent');
    if (!dto.departure && !dto.arrival) throw mapError('Trip', 'both arrival and departure are absent');
    // A fare of 0 is treated as no fare at all, so 186 stays 186 and 0 becomes undefined.
    const fare = isNumber(fareInCents) && fareInCents !== 0 ? fareInCents : undefined;
    return new Trip(tripId, this.lineOf(dto), mapStopAtTime(dto, 'departure'), mapStopAtTime(dto, 'arrival'), fare);
  }

  mapTripWithDebtToDomain(dto: TripWithDebtDto): TripWithDebt {
    const debtInCents = readDebt('TripWithDebt', dto);
    if (!dto.trip) throw mapError('TripWithDebt', 'trip property is absent');
    return TripWithDebt.fromTrip(this.mapTripToDomain(dto.trip), debtInCents);
  }

  /**
   * Both mode and name have to match, since a bus and a tram can share a number. A line that the
   * timetable doesn't know gets a stand-alone record with its public name as internal name and no
   * directions, so the trip can still be shown.
   */
  private lineOf({ modeOfTransport, lineNumber }: TripDto): Line {
    const mode = mapToPublicModeOfTransport(modeOfTransport ?? '');
    const lineName = lineNumber ?? '';
    const known = this.lines.find((line) => line.modesOfTransport.includes(mode) && line.lineName === lineName);
    return (
      known ?? {
        dataOwnerCode: 'VELUNO',
        lineName,
        internalLineName: lineName,
        modesOfTransport: [mode],
        directions: [],
      }
    );
  }
}

function mapStopAtTime(dto: TripDto, side: TripSide): StopAtTime {
  return {
    status: mapToStopAtTimeStatus(dto, side),
    name: dto[side]?.name,
    dateTime: parseDateTime(dto[side]?.dateTime),
  };
}

function mapToStopAtTimeStatus(dto: TripDto, side: TripSide): StopAtTime['status'] {
  // The status goes before the stop: with "CheckInMissing" the departure is missing even when the
  // answer has a stop for it. Without such a status, an absent stop is pending.
  if (dto.status?.toLowerCase() === missingStatus[side]) return 'missing';
  return dto[side] ? 'complete' : 'pending';
}

/**
 * A time that can't be parsed is logged and becomes undefined, so the trip keeps its other fields.
 */
function parseDateTime(text: string | undefined): DateTime | undefined {
  if (!text) return undefined;
  const dateTime = DateTime.fromISO(text);
  if (dateTime.isValid) return dateTime;
  console.debug(`Error parsing dateTime: ${dateTime.invalidExplanation}`);
  return undefined;
}

function readDebt(label: string, { debtInCents }: { debtInCents?: unknown }): number {
  if (debtInCents === undefined) throw mapError(label, 'debtInCents property is absent');
  if (!isNumber(debtInCents)) throw mapError(label, 'debtInCents property is not a number');
  return debtInCents;
}

/**
 * `flatMap` joins the small arrays, so an entry that throws adds nothing and the others keep their
 * order. It catches every error, not only a `MapError`.
 */
function mapReadable<Dto, Result>(dtos: Dto[], map: (dto: Dto) => Result): Result[] {
  return dtos.flatMap((dto) => {
    try {
      return [map(dto)];
    } catch (error) {
      console.debug(error);
      return [];
    }
  });
}

/**
 * Returns the error and leaves the `throw` to the caller, which lets TypeScript narrow the checked
 * value on the lines after it.
 */
function mapError(label: string, fault: string): MapError {
  return new MapError(`Error mapping ${label}: ${fault}`);
}
