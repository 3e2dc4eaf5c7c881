/*
 * Tests which reminders are scheduled for tickets and for a bank card, at what moment and with
 * which text. The clock is fixed at noon before the night in which summer time begins, and each
 * test starts without scheduled reminders. The helpers make purchases relative to that noon and
 * turn what is scheduled into short lines to compare.
 */
import { cancelAllScheduledNotificationsAsync, scheduleNotificationAsync } from 'expo-notifications';
import { DateTime, Duration, type DurationLikeObject, Settings } from 'luxon';
import { selectLanguage } from '@/localisation/selectLanguage';
import { LocalNotificationsService, type RemindedPurchase } from './LocalNotificationsService';

// The clocks go forward in the coming night.
const now = DateTime.fromISO('2026-03-28T12:00');
const service = new LocalNotificationsService();

beforeEach(async () => {
  // Fixes the clock of luxon alone; timers and Date go on as usual.
  Settings.now = () => now.toMillis();
  selectLanguage('en');
  await cancelAllScheduledNotificationsAsync();
});

function unactivated(left: DurationLikeObject, id = '1a'): RemindedPurchase {
  return { id, activationStatus: 'unactivated', activateBefore: now.plus(left) };
}

/**
 * The validity is the full length of the product and "left" what remains of it. They are separate
 * because a day ticket may have five hours to go.
 */
function activated(validity: DurationLikeObject, left: DurationLikeObject): RemindedPurchase {
  const product = { validity: Duration.fromObject(validity) };
  return { id: '1a', activationStatus: 'activated', expiresOn: now.plus(left), product };
}

/**
 * Gives the id, type, local day and time, and the first 19 characters of the text, enough to tell
 * the messages apart.
 */
async function reminders(): Promise<string[]> {
  const scheduled = await service.getScheduledLocalNotifications();
  return scheduled.map(({ notification: { id, data, body }, trigger }) => {
    return `${id} ${data.type} ${DateTime.fromMillis(trigger.timestamp).toFormat('dd HH:mm')} ${body.slice(0, 19)}`;
  });
}

// The hour ticket ends at 13:00 and is reminded 15 minutes before, the day ticket two hours before
// its end at 17:00. With two hours left that moment is now, which is too late. Activation is
// reminded 48 hours ahead: 49 hours gives 13:00, 47 gives nothing. Read as hexadecimal, 1a is 26,
// and ffffffff leaves 1 when divided by 2147483647.
test.each([
  ['an hour ticket', activated({ hours: 1 }, { hours: 1 }), ['26 useTicketBefore 28 12:45 You have 15 minutes']],
  ['a day ticket', activated({ days: 1 }, { hours: 5 }), ['26 useTicketBefore 28 15:00 You have two hours ']],
  ['a day ticket in its last hours', activated({ days: 1 }, { hours: 2 }), []],
  ['49 hours to activate', unactivated({ hours: 49 }), ['26 activateTicketBefore 28 13:00 The last day to act']],
  ['47 hours to activate', unactivated({ hours: 47 }), []],
  ['a large id', unactivated({ hours: 49 }, 'ffffffff-x'), ['1 activateTicketBefore 28 13:00 The last day to act']],
  ['an id that is no number', unactivated({ hours: 49 }, 'ticket'), []],
])('the reminder of %s', async (_, purchase, expected) => {
  await service.schedulePurchaseNotification(purchase);
  expect(await reminders()).toEqual(expected);
});

test('activating a ticket takes its earlier reminder away, also when it is too late for a new one', async () => {
  // Both purchases have the id 1a, and so the same reminder. The second has one hour left, too
  // little for the two hours' notice, yet the reminder of the first must go.
  await service.schedulePurchaseNotifications([unactivated({ days: 20 }), activated({ days: 1 }, { hours: 1 })]);
  expect(await reminders()).toEqual([]);
});

// Nine hours after 23:59 would read 08:59 on an ordinary night. The clock skips an hour in this
// one, so it reads 09:59.
test('asking twice to be reminded of a bank card leaves one reminder, nine hours after the day has ended', async () => {
  await service.scheduleEmvLinkSFRIDNotification();
  expect(await service.scheduleEmvLinkSFRIDNotification()).toBe(true);
  expect(await reminders()).toEqual(['emv-link-reminder emvLinkSFRIDReminder 29 09:59 If you traveled wit']);
});

test('a reminder that the device refuses is reported, and is no failure of the caller', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  // Just the next call is refused, so later tests schedule as usual.
  jest.mocked(scheduleNotificationAsync).mockRejectedValueOnce(new Error('too many alarms'));

  // The refusal comes back as false and a line on the console; a rejected promise would make the
  // test fail here.
  expect(await service.scheduleEmvLinkSFRIDNotification()).toBe(false);
  expect(complain).toHaveBeenCalledWith('Failed to schedule local notification: too many alarms');
});
