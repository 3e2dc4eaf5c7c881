import { Settings } from 'luxon';
import { AvailabilityType } from '@/features/shop/public/attractions/availability';
import { isExpired, type Reservation } from '@/features/shop/public/attractions/reservation';
import { selectLanguage } from '@/localisation/selectLanguage';
import { reservationDateText } from './reservationTexts';

afterEach(() => {
  Settings.now = () => Date.now();
});

test.each([
  ['a time slot', AvailabilityType.timeslot, '12:30', 'March 2, 2026 12:30'],
  ['a day', AvailabilityType.date, '23:59', 'March 2, 2026'],
])('%s that was booked in London is the same in the city', (_, availabilityType, time, text) => {
  selectLanguage('en');
  const availability = { availabilityType, day: '2026-03-02', dateTime: `2026-03-02T${time}:00.000+00:00` };
  expect(reservationDateText(availability)).toBe(text);

  const isOverAt = (now: string) => {
    Settings.now = () => Date.parse(now);
    return isExpired({ availability } as Reservation);
  };
  expect([isOverAt('2026-03-02T23:59+01:00'), isOverAt('2026-03-03T00:00+01:00')]).toEqual([false, true]);
});
