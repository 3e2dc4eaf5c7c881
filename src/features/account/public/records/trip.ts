/*
 * Turns a trip as the back office sends it, all in text, into one with Luxon times and numeric
 * amounts. The trip's single date is joined to each clock time by readTripTime, while the shared
 * formatting helpers handle the optional texts and amounts. Nothing is thrown for a time that
 * can't be read: it becomes an invalid DateTime, so check isValid before relying on it.
 */
import type { DateTime } from 'luxon';
import { parseFloatIfString } from '@/app/formatting/numbers';
import { getStringOrUndefined } from '@/app/formatting/texts';
import { readTripTime } from './wireValues';

export interface ProductTripDTO {
  TripDate: string;
  CheckInStation?: string;
  CheckInTime: string;
  CheckOutStation?: string;
  CheckOutTime?: string;
  TripAmount?: string;
  TripAmountExDiscount?: string;
  TripDiscount?: string;
  ServiceProvider?: string;
}

/** Amounts are in euros. */
export interface MijnVelunoTrip {
  checkInStation?: string;
  checkInTime: DateTime;
  checkOutStation?: string;
  /** On the trip's date, also after midnight. */
  checkOutTime?: DateTime;
  amount?: number;
  amountExDiscount?: number;
  discount?: number;
  serviceProvider?: string;
}

/**
 * An empty or missing check-out time gives undefined instead of an invalid DateTime. Both times
 * get the same date, so a trip from 23:50 to 00:10 has a check-out that lies before its check-in.
 */
export function mapTripToDomain(trip: ProductTripDTO): MijnVelunoTrip {
  return {
    checkInStation: getStringOrUndefined(trip.CheckInStation),
    checkInTime: readTripTime(trip.TripDate, trip.CheckInTime),
    checkOutStation: getStringOrUndefined(trip.CheckOutStation),
    checkOutTime: trip.CheckOutTime ? readTripTime(trip.TripDate, trip.CheckOutTime) : undefined,
    amount: parseFloatIfString(trip.TripAmount),
    amountExDiscount: parseFloatIfString(trip.TripAmountExDiscount),
    discount: parseFloatIfString(trip.TripDiscount),
    serviceProvider: getStringOrUndefined(trip.ServiceProvider),
  };
}
