// Keeps what is scheduled and what is shown. Nothing goes off by itself.
const scheduled = new Map();
const shown = [];
const tapListeners = new Set();
const permitted = { granted: true, status: 'granted', canAskAgain: true, ios: { status: 2 } };
let lastId = 0;

async function scheduleNotificationAsync({ identifier = `notification-${++lastId}`, content, trigger }) {
  const request = { identifier, content, trigger };
  if (trigger?.type) scheduled.set(identifier, request);
  else shown.push({ date: Date.now(), request });
  return identifier;
}

module.exports = {
  ...jest.requireActual('expo-notifications/build/Notifications.types'),
  ...jest.requireActual('expo-notifications/build/NotificationChannelManager.types'),
  ...jest.requireActual('expo-notifications/build/NotificationPermissions.types'),
  DEFAULT_ACTION_IDENTIFIER: 'default',
  getPermissionsAsync: jest.fn(async () => permitted),
  requestPermissionsAsync: jest.fn(async () => permitted),
  setNotificationChannelAsync: jest.fn(async (id, channel) => ({ id, ...channel })),
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(scheduleNotificationAsync),
  getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
  cancelScheduledNotificationAsync: async (identifier) => void scheduled.delete(identifier),
  cancelAllScheduledNotificationsAsync: async () => scheduled.clear(),
  getPresentedNotificationsAsync: async () => [...shown],
  dismissNotificationAsync: jest.fn(async () => {}),
  getLastNotificationResponse: jest.fn(() => null),
  getLastNotificationResponseAsync: jest.fn(async () => null),
  clearLastNotificationResponse: jest.fn(),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  addNotificationResponseReceivedListener(listener) {
    tapListeners.add(listener);
    return { remove: () => tapListeners.delete(listener) };
  },

  // Not the library's: what the traveller has to tap on, and the tap.
  requests: () => [...shown.map(({ request }) => request), ...scheduled.values()],
  tap(request) {
    const response = { actionIdentifier: 'default', notification: { date: Date.now(), request } };
    for (const listener of tapListeners) listener(response);
  },
};
