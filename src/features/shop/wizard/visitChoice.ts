import type { DateTime } from 'luxon';
import { type Availability, getAvailableDays, getTimeSlotsOfDay, isTimeSlot } from '../public/attractions/availability';

export interface Picked {
  day?: string;
  timeslot?: string;
}

/** What can be chosen by now, and what the traveller's picks come to. A pick that is no longer on offer counts as none. */
export function visitChoiceOf(entries: Availability[], picked: Picked, now: DateTime) {
  const upcoming = entries.filter(({ dateTime }) => Date.parse(dateTime) > now.toMillis());
  const days = getAvailableDays(upcoming);
  const day = days.find((one) => one === (picked.day ?? now.toISODate()));
  const ofDay = getTimeSlotsOfDay(upcoming, day);
  const hasTimeSlots = isTimeSlot(upcoming[0]);
  const entry = hasTimeSlots ? ofDay.find(({ timeslot, amount }) => timeslot === picked.timeslot && amount) : ofDay[0];
  return { days, day, slots: hasTimeSlots && day ? ofDay : undefined, entry };
}
