/*
 * Checks when a typed width reaches the store: not during typing, but on leaving the field,
 * answering another question or unmounting.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { SettingsView } from './SettingsView';

const leaveField = () => fireEvent(screen.getByTestId('width-input'), 'blur');
/**
 * Gives a function, as the table of cases is built before there is a button to find.
 */
const press = (testID: string) => () => fireEvent.press(screen.getByTestId(testID));

// The largest valid width is 150, so 151 is dropped and 40 stays. An aid brings a whole profile:
// the walker's 70 replaces the 95.
test.each([
  ['95', 'leaving the field', leaveField, { neededWidth: 95 }],
  ['0', 'leaving the field', leaveField, { neededWidth: 0 }],
  ['151', 'leaving the field', leaveField, { neededWidth: 40 }],
  ['', 'leaving the field', leaveField, { neededWidth: 40 }],
  ['95', 'choosing a step height', press('cm5-button'), { neededWidth: 95, maxStepHeight: 5 }],
  ['151', 'choosing the ramp', press('yes-button'), { neededWidth: 40, useRamp: true }],
  ['95', 'choosing an aid', press('walker-button'), { neededWidth: 70 }],
  ['95', 'leaving the screen', () => screen.unmount(), { neededWidth: 95 }],
])('typing the width "%s" and %s', async (text, _, goOn, profile) => {
  const app = await startTestApp();
  await drawView(<SettingsView />, app);
  fireEvent.changeText(screen.getByTestId('width-input'), text);
  expect(app.store.getState().stopwise.profile.neededWidth).toBe(40);
  goOn();
  expect(app.store.getState().stopwise.profile).toMatchObject(profile);
});
