/*
 * Tests the notification subscriber from the outside: push messages go in through the callbacks
 * that it registers, and the effects are read from navigation, alerts and the mocked notifications
 * module. The set-up runs once for all tests, which then share the two callbacks. Recorded calls
 * are wiped before each test, so a test sees its own effects alone.
 */
import { waitFor } from '@testing-library/react-native';
import { dismissNotificationAsync, scheduleNotificationAsync, setNotificationChannelAsync } from 'expo-notifications';
import { Alert } from 'react-native';
import { navigationRef } from '@/app/navigation/navigationRef';
import { DisruptionsTabId } from '@/app/navigation/tabIds';
import type { PushMessage } from '@/platform/push/PushMessaging';
import { NotificationSubscriber } from './NotificationSubscriber';

/**
 * The name has to start with "mock": Jest moves jest.mock above the imports and lets its factory
 * refer to outer variables with that prefix only. The inner arrow function reads the variable when
 * it is called, by which time it has its value.
 */
const mockMessaging = { onMessage: jest.fn(), onMessagePress: jest.fn() };
jest.mock('@/platform/push/getPushMessaging', () => ({ getPushMessaging: () => mockMessaging }));

const navigate = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
const alert = jest.spyOn(Alert, 'alert');
/**
 * Keeps the expected failures out of the test output and records them, so that tests can check the
 * report.
 */
const complain = jest.spyOn(console, 'error').mockImplementation();
let receive: (message: PushMessage) => Promise<void>;
let press: (message: PushMessage) => Promise<void>;

beforeAll(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // No navigator is mounted here, so the ref has to claim that it is ready.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  // Everything below has to work all the same.
  jest.mocked(setNotificationChannelAsync).mockRejectedValueOnce(new Error('no channels'));
  await NotificationSubscriber.init();
  // The callbacks exist once init has run, and have to be picked up here: the clearing before each
  // test also wipes lastCall.
  [receive] = mockMessaging.onMessage.mock.lastCall;
  [press] = mockMessaging.onMessagePress.mock.lastCall;
});
// This clears the calls but keeps the implementations, so the mocked navigation and the silent
// console last for all tests.
beforeEach(() => jest.clearAllMocks());

/**
 * The parameters are unknown so that tests can pass what the types forbid. The default text stands
 * in for undefined, while null stays null and gives a message without text.
 */
function message(data: unknown, notification: unknown = { title: 'Tram 7', body: 'Diverted' }): PushMessage {
  return { messageId: 'm1', notification, data } as PushMessage;
}

/**
 * Describes the nested route as far as the tests care. The real one also has pop and initial,
 * which toMatchObject lets pass.
 */
function inTab(tab: string, screen: string, options: object) {
  return { name: 'appNavigator', params: { screen: tab, params: { screen, params: { options } } } };
}

const today = inTab('planner', 'disruptionsScreen', { tab: DisruptionsTabId.Now });
const future = inTab('planner', 'disruptionsScreen', { tab: DisruptionsTabId.Future });

// The category has to match to the letter, so 'Gepland' opens the tab for now. The third row shows
// that a screen named in the data has no say in the route, and that a key which can't be turned
// into a string does no harm to the press.
test.each([
  [{ type: 'Pingel', disruptionCategory: 'gepland' }, future],
  [{ type: 'Pingel', disruptionCategory: 'Gepland' }, today],
  [{ type: 'Pingel', screen: 'developer', disruptionKey: { toString: 1 } }, today],
  [{ type: 'useTicketBefore' }, { name: 'myTicketsModal', params: { options: { isOpenActivatedTicket: true } } }],
  [{ type: 'activateTicketBefore' }, { name: 'myTicketsModal', params: { options: { isOpenActivatedTicket: false } } }],
  [{ type: 'emvLinkSFRIDReminder' }, inTab('menu', 'myBearers', { onboardingStep: 'traveledPreviously' })],
])('a press on %j opens its screen and clears the notification', async (data, route) => {
  await press(message(data));
  expect(navigate.mock.calls).toMatchObject([[{ payload: route }]]);
  expect(dismissNotificationAsync).toHaveBeenCalledWith('m1');
});

// Each of these lacks a usable type, title or body. 'constructor' is a name that every plain
// object inherits, ['Pingel'] would equal the real type once turned into a string, and the last
// body holds nothing but spaces.
test.each([
  message(undefined),
  message(null),
  message({ type: 'constructor' }),
  message({ type: ['Pingel'] }),
  message({ type: 'Pingel' }, null),
  message({ type: 'Pingel' }, { title: { toString: 1 }, body: 'Diverted' }),
  message({ type: 'FlexNotificatie' }, { title: 'Costs', body: '  ' }),
])('a press on %j opens nothing', async (hostile) => {
  // The press resolves even though handling fails: the failure shows in the report alone.
  await press(hostile);
  expect(complain).toHaveBeenCalledWith(expect.stringMatching(/^Failed to handle notification with id/));
  for (const effect of [navigate, alert, dismissNotificationAsync]) expect(effect).not.toHaveBeenCalled();
});

test('a message that comes while the app is in front shows with its known data only, and an incomplete one not at all', async () => {
  await receive(message({ type: 'Pingel' }, null));
  await receive(message({}));
  await receive(message({ type: 'Pingel', disruptionKey: 412, link: 'https://elsewhere.example' }));

  const shown = jest.mocked(scheduleNotificationAsync).mock.calls.map(([{ content }]) => content.data);
  // Three messages went in and one came out, as the first has no text and the second no type. In
  // the third, the number 412 has become '412', the absent category has got its default and the
  // link is gone.
  expect(shown).toEqual([{ type: 'Pingel', disruptionCategory: 'ongepland', disruptionKey: '412' }]);
});

test('a pressed message about travel costs shows its text', async () => {
  await receive(message({ type: 'FlexNotificatie' }, { title: 'Travel costs', body: 'You have passed € 100' }));
  // The mocked module has these two extras: requests lists what was scheduled, and tap presses one
  // of them.
  const { requests, tap } = require('expo-notifications');
  tap(requests().at(-1));

  // A tap returns nothing to wait for, and the alert comes after a delay. Dismissing is the last
  // step, so once it is done the alert must have been shown.
  await waitFor(() => expect(dismissNotificationAsync).toHaveBeenCalledWith('m1'));
  expect(alert).toHaveBeenCalledWith('Travel costs', 'You have passed € 100', [{ text: 'Ok', style: 'default' }], {
    cancelable: true,
  });
});
