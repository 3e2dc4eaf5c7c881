import { DateTime } from 'luxon';
import { formatTime, toLocalString } from '@/app/formatting/dateTexts';
import { Log } from '@/app/log/Log';
import { type Availability, isTimeSlot, parseVisitTime } from '@/features/shop/public/attractions/availability';
import type { Reservation, ReservationStatus } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';

/** "2 March 2026", and for a time slot "2 March 2026 13:30". */
export function reservationDateText(availability: Pick<Availability, 'availabilityType' | 'dateTime'>): string {
  const moment = parseVisitTime(availability.dateTime);
  const day = toLocalString(moment, DateTime.DATE_FULL);
  return isTimeSlot(availability) ? `${day} ${formatTime(moment)}` : day;
}

export function reservationStatusText({ status, errorCode }: Reservation): string {
  const { reservationStatuses, reservationStatusErrorOverride } = i18n.shop.myTickets;
  if (errorCode) return reservationStatusErrorOverride;
  return reservationStatuses[status.toLowerCase() as Lowercase<`${ReservationStatus}`>];
}

/** In Markdown. The text of "GLOBAL_RESELLER_MAX_RETRIES" stands under `globalResellerMaxRetries`. */
export function reservationErrorText(errorCode: string): string {
  const texts: Record<string, string | undefined> = i18n.shop.errors.globalReseller;
  const key = String(errorCode)
    .toLowerCase()
    .replace(/[-_]([a-z])/g, (_, letter: string) => letter.toUpperCase());
  if (!texts[key]) Log.debug(`Missing Reservation Error Code translation for code ${errorCode}`);
  return texts[key] ?? i18n.shop.errors.globalReseller.globalResellerUnknownError;
}
