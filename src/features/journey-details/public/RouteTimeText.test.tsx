/*
 * Draws pairs of planned and expected times and reads the texts back in the order drawn.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { drawView } from '@/testing/drawView';
import { RouteTimeText } from './RouteTimeText';

const at = (time?: string) => (time ? DateTime.fromISO(`2026-03-02T${time}`) : undefined);

// The delay counts in whole minutes: 29 seconds vanish, 30 seconds late make one minute, and 30
// seconds early make none.
test.each([
  ['10:00', '10:00:29', ['10:00']],
  ['10:00', '10:00:30', ['10:00', '10:01']],
  ['10:00', '09:59:30', ['10:00']],
  ['10:05', '10:03', ['10:05', '10:03']],
  [undefined, '10:03', ['?']],
])('planned at %s and expected at %s reads %j', async (planned, actual, texts) => {
  await drawView(<RouteTimeText plannedTime={at(planned)} actualTime={at(actual)} />);
  expect(screen.getAllByTestId(/departure-time$/).map(({ props }) => props.children)).toEqual(texts);
});
