import { DateTime } from 'luxon';

// The back office sends numbers and dates as text. What can't be read is not-a-number or an invalid date.

export function readDecimal(value: unknown): number {
  return Number.parseFloat(String(value));
}

export function readInteger(value: unknown): number {
  return Number.parseInt(String(value), 10);
}

export function readDate(value: unknown): DateTime {
  return DateTime.fromFormat(String(value), 'yyyy-MM-dd');
}

export function readTripTime(date: unknown, time: unknown): DateTime {
  return DateTime.fromFormat(`${date} ${time}`, 'yyyy-MM-dd H:mm:ss');
}
