/** @jest-environment jsdom */
import { cancelNotification, scheduleNotification } from './localNotifications.web';

beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-03-02T08:15:00+01:00') }));
afterEach(async () => {
  await cancelNotification('ticket');
  jest.useRealTimers();
});

test.each([
  ['in time', 15, ['A quarter left×']],
  ['after a short sleep', 25, ['A quarter left×']],
  ['after a night’s sleep, when it would mislead', 12 * 60, []],
])('a reminder shows %s', async (_, minutesAsleep, shown) => {
  const inMinutes = (minutes: number) => Date.now() + minutes * 60_000;
  const reminder = { id: 'ticket', title: 'A quarter', body: ' left', data: {} };
  await scheduleNotification(reminder, { timestamp: inMinutes(15), until: inMinutes(30) });

  jest.setSystemTime(inMinutes(minutesAsleep));
  jest.advanceTimersByTime(1000);
  expect([...document.querySelectorAll('.banners > div')].map(({ textContent }) => textContent)).toEqual(shown);
});
