/*
 * Turns fares, each the price of one stretch of time, into running totals of time and money. The
 * fares are sorted and checked first, then added up in that order, so the two sums depend on the
 * sorting. Errors are left to the caller.
 */
import { notEmpty } from '@/app/lists/lists';
import { findSpelling } from '../providers/spelling';
import type { FareDto } from './facilityDtos';

const currencies = ['EUR', 'USD'] as const;

/** What a rental costs in all, up to a certain duration. */
export interface FareDisplay {
  durationInMinutes: number;
  fare: number;
  currency: (typeof currencies)[number];
}

const minutesPerUnit = new Map([
  ['second', 1 / 60],
  ['minute', 1],
  ['hour', 60],
  ['day', 24 * 60],
  ['week', 7 * 24 * 60],
]);

class RequiredFareKeyError extends Error {
  constructor(key: keyof FareDto) {
    super(`Could not map to Fare, required key '${key}' is absent.`);
  }
}

/** Adds the fares up step by step. Any fault fails the whole ladder. */
export function mapToFareDisplays(fares: readonly FareDto[]): FareDisplay[] {
  // Copied first, because `sort` works in place and the list belongs to the caller. An absent
  // `unitTo` sorts as 0 and then throws in mapToFare.
  const steps = [...fares].sort((a, b) => (a.unitTo ?? 0) - (b.unitTo ?? 0)).map(mapToFare);
  let fare = 0;
  let durationInMinutes = 0;
  return steps.map(({ minutes, amount, currency }) => {
    const expected = steps[0]!.currency;
    if (currency !== expected)
      throw new Error(`Received maas fares with mixed currencies '${currency}' and '${expected}`);
    fare += amount;
    // Adds the length of the stretch, not its end: 0 to 30 and 30 to 60 give 30 and then 60.
    durationInMinutes += minutes;
    return { durationInMinutes, fare, currency };
  });
}

function mapToFare(dto: FareDto) {
  const unitFrom = required(dto, 'unitFrom');
  const unitTo = required(dto, 'unitTo');
  const amount = required(dto, 'amount');
  const timeUnit = required(dto, 'timeUnit');
  const currency = findSpelling(required(dto, 'currency'), currencies);
  if (!currency) throw new Error(`Could not map fareDto currency '${dto.currency}'`);
  // 'Minutes' is looked up as 'minute', so case and a plural s make no difference.
  const unit = minutesPerUnit.get(timeUnit.toLowerCase().replace(/s$/, ''));
  if (!unit) throw new Error(`Could not map time unit '${timeUnit}' to a duration unit`);
  // A stretch from 0 to 2 hours gives (2 - 0) * 60 = 120 minutes.
  return { minutes: (unitTo - unitFrom) * unit, amount, currency };
}

function required<Key extends keyof FareDto>(dto: FareDto, key: Key): NonNullable<FareDto[Key]> {
  const value = dto[key];
  // Zero must pass, since a ladder may start at 0 and its first stretch may be free.
  if (!notEmpty(value) || value === '') throw new RequiredFareKeyError(key);
  return value;
}
