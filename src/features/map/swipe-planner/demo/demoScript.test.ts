/*
 * Checks the script at telling moments: 3199 is one millisecond before the line appears, and 8500
 * falls in the pause after the second text has come in.
 */
import { demoMillis, demoValuesAt } from './demoScript';

test.each([
  ['begins unseen', 0, { panel: 0, hand: 0, line: 0, firstText: 1 }],
  ['presses before it draws', 3199, { panel: 1, hand: 1, handStop: 1, line: 0 }],
  ['drags its line', 4300, { handStop: expect.closeTo(1.5), handScale: 0.8, line: 1 }],
  ['invites the traveller', 8500, { panel: 1, hand: 0, line: 0, firstText: 0, secondText: 1 }],
  ['ends unseen', demoMillis, { panel: 0, hand: 0, line: 0 }],
])('the demo %s', (_, millis, values) => {
  expect(demoValuesAt(millis)).toMatchObject(values);
});
