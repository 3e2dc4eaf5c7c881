import { DateTime } from 'luxon';
import { onlyUnique } from '@/app/lists/lists';

export enum AvailabilityType {
  date = 'date',
  timeslot = 'timeslots',
  period = 'period',
}

export type TicketAvailabilityDto =
  | { availabilityType: AvailabilityType.date; availability: string[] }
  | { availabilityType: AvailabilityType.timeslot; availability: Record<string, Record<string, number>> }
  | { availabilityType: AvailabilityType.period; availabilityPeriod?: string };

/** A day, a time slot or a period that can be booked. */
export interface Availability {
  availabilityType: AvailabilityType;
  /** Of a period, its last. */
  day: string;
  timeslot?: string;
  /** The places left in the time slot. */
  amount?: number;
  /** Of the day and the time slot, in the zone that the phone had by then: read it with `parseVisitTime`. */
  dateTime: string;
}

/** The time of whatever has no time slot. */
export const endOfDay = '23:59';

export function mapTicketAvailabilityToAvailability(dto: TicketAvailabilityDto): Availability[] {
  const entry = (day: string, timeslot?: string): Availability => ({
    availabilityType: dto.availabilityType,
    day,
    dateTime: DateTime.fromISO(`${day}T${timeslot ?? endOfDay}`).toISO() ?? '',
  });

  switch (dto.availabilityType) {
    case AvailabilityType.date:
      return dto.availability.map((day) => entry(day));
    case AvailabilityType.period:
      return dto.availabilityPeriod ? [entry(dto.availabilityPeriod)] : [];
    case AvailabilityType.timeslot:
      return Object.entries(dto.availability).flatMap(([day, slots]) =>
        Object.entries(slots).map(([timeslot, amount]) => ({ ...entry(day, timeslot), timeslot, amount })),
      );
    default:
      throw new Error(`Not implemented availability type, ${JSON.stringify(dto)}`);
  }
}

/** The day and the time slot as they were booked, also after a journey to another time zone. */
export function parseVisitTime(dateTime: string): DateTime {
  return DateTime.fromISO(dateTime, { setZone: true });
}

export function isTimeSlot(availability?: Pick<Availability, 'availabilityType'>): boolean {
  return availability?.availabilityType === AvailabilityType.timeslot;
}

export function isPeriod(availability?: Pick<Availability, 'availabilityType'>): boolean {
  return availability?.availabilityType === AvailabilityType.period;
}

export function getAvailableDays(availabilities: Availability[]): string[] {
  return availabilities.map(({ day }) => day).filter(onlyUnique);
}

export function getTimeSlotsOfDay(availabilities: Availability[], day: string | undefined): Availability[] {
  return availabilities.filter((availability) => availability.day === day);
}
