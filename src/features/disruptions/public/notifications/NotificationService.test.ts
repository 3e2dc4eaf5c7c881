import { waitFor } from '@testing-library/react-native';
import { restored } from '@/app/store/persistence/persistReducer';
import { delay } from '@/app/time/waiting';
import { mijnVelunoStore } from '@/features/account/public/session/mijnVelunoStore';
import { selectLanguage } from '@/localisation/selectLanguage';
import { getPushMessaging } from '@/platform/push/getPushMessaging';
import type { PushMessaging } from '@/platform/push/PushMessaging';
import { startTestApp } from '@/testing/startTestApp';
import { PushServer } from '../../../../../gateway/push/PushServer';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { pingelStore } from '../route-alerts/pingelStore';
import { NotificationService } from './NotificationService';

const token = 'a-push-token-of-a-test';
let gateway: TestGateway;

// A gateway for each test keeps the counted requests and the ordered failures of one test out of
// the next.
beforeEach(async () => {
  gateway = await startTestGateway();
});
afterEach(() => gateway.close());

/** `beforeSubscribing` stands for the time that Firebase takes, or for its failure. */
async function startDevice(beforeSubscribing: (topic: string) => unknown = () => {}) {
  const server = gateway.resolve(PushServer);
  const { injector, store } = await startTestApp({ gateway, language: 'nl' });
  const messaging: Partial<PushMessaging> = {
    getToken: async () => token,
    async subscribeToTopic(topic) {
      // Awaited before the server hears of the topic: a delay here leaves room for a state change
      // in between, and a throw leaves the topic unsubscribed.
      await beforeSubscribing(topic);
      server.subscribe(token, topic);
    },
    unsubscribeFromTopic: async (topic) => server.unsubscribe(token, topic),
  };
  // Must come before the service is resolved, since the service receives its messaging through the
  // constructor.
  injector.bindTo(getPushMessaging, messaging as PushMessaging);
  const service = injector.resolve(NotificationService);
  service.bindToStore(store);

  // Waits for the service's own runs to finish before it reads the server, and so rejects when an
  // attempt fails.
  async function topics() {
    await service.synchronizeSubscriptions();
    return server.topics(token);
  }
  return { injector, server, topics, dispatch: store.dispatch, ...injector.resolve(pingelStore).actions };
}

// Monday to Friday are chosen from the start, so switching three off leaves Monday and Tuesday.
// `left_over` was never asked for by the app, yet it goes because the registry lists it and the
// state doesn't want it.
test('the topics spell out the choice and the language, and the app owns all of them', async () => {
  const device = await startDevice();
  device.server.subscribe(token, 'left_over');
  for (const day of ['wednesday', 'thursday', 'friday'] as const) device.dispatch(device.setDay({ day, value: false }));
  device.dispatch(device.setTimeslot({ timeslot: '0700-0900', value: true }));
  device.dispatch(device.addLines(['14']));
  device.dispatch(device.setEnable(true));
  expect(await device.topics()).toEqual(['day_monday', 'day_tuesday', 'language_nl', 'line_14', 'time_0700-0900']);

  // The language isn't part of the selected topic state; a run reads it from `i18n` when it
  // starts, so the explicit synchronization picks it up.
  selectLanguage('en');
  expect((await device.topics()).filter((topic) => topic.startsWith('language'))).toEqual(['language_en']);

  // Switching alerts off drops the language topic along with the days, times and lines, while the
  // test topic doesn't depend on that switch.
  device.dispatch(device.setEnable(false));
  device.dispatch(device.setTestTopic(true));
  expect(await device.topics()).toEqual(['test_notifications']);
});

test('a logout takes the account’s topic away, also while subscribing to it is still under way', async () => {
  // The topic is cleared from inside the subscribing, and the server learns of the subscription 50
  // ms later. The run under way thus finishes with an outdated wish, and it takes a following run
  // to undo it.
  const device = await startDevice(async () => {
    device.dispatch(account.clearTravelCostTopic());
    await delay(50);
  });
  const account = device.injector.resolve(mijnVelunoStore).actions;
  device.dispatch(account.setTravelCostTopic('FlexNotificatie~0a1b'));

  expect(await device.topics()).toEqual([]);
});

test('a logout takes the account’s topic away without asking the registry, which doesn’t answer', async () => {
  const device = await startDevice();
  const account = device.injector.resolve(mijnVelunoStore).actions;
  device.dispatch(account.setTravelCostTopic('FlexNotificatie~0a1b'));
  expect(await device.topics()).toEqual(['FlexNotificatie~0a1b']);

  // With the registry failing, the service can't learn the current topics. It still knows this one
  // from its own record of what it asked for, which it works through before it asks the registry.
  gateway.order('/firebase/topics', { status: 503 });
  device.dispatch(account.clearTravelCostTopic());
  await waitFor(() => expect(device.server.topics(token)).toEqual([]));
  // Lets the failed run succeed before the test ends, so that no retry is left for a gateway that
  // is closed.
  gateway.mend();
  await device.topics();
});

test.each(['mijnVeluno', 'settings'])('nothing is asked or taken away before %s has been restored', async (slice) => {
  const device = await startDevice();
  // Puts the slice back to the state before its restoration, in which an empty wish doesn't yet
  // mean that the traveller wants nothing.
  const state = { _persist: { version: 1, rehydrated: false } };
  device.dispatch(restored({ key: `@veluno-redux/${slice}`, state }));
  device.server.subscribe(token, 'FlexNotificatie~0a1b');

  expect(await device.topics()).toEqual(['FlexNotificatie~0a1b']);
  expect(gateway.asked('/firebase/topics')).toEqual([]);
});

test('many changes at once take one request', async () => {
  const device = await startDevice();
  // Each change sets the same flag, so three changes don't add up to three runs. Alerts are still
  // off here and no topic is wanted, but a run asks for the current list all the same.
  for (const line of ['1', '2', '3']) device.dispatch(device.addLines([line]));
  await device.topics();
  expect(gateway.asked('/firebase/topics')).toHaveLength(1);
});

test('what a failing registry or a refused topic has kept back comes by itself, and nothing waits for it', async () => {
  let isRefusing = true;
  const device = await startDevice((topic) => {
    if (isRefusing && topic === 'day_monday') throw new Error('refused');
  });
  for (const day of ['wednesday', 'thursday', 'friday'] as const) device.dispatch(device.setDay({ day, value: false }));
  gateway.order('/firebase/topics', { status: 503 });
  device.dispatch(device.setEnable(true));
  // The caller is told of the first failure, while the service goes on trying.
  await expect(device.topics()).rejects.toMatchObject({ status: 503 });

  gateway.mend();
  // From here on nothing calls `topics()`, so what arrives comes from the service's own retries.
  // The refused Monday topic doesn't hold back the other two, but it fails the run and thereby
  // causes another.
  await waitFor(() => expect(device.server.topics(token)).toEqual(['day_tuesday', 'language_nl']));
  isRefusing = false;
  await waitFor(() => expect(device.server.topics(token)).toEqual(['day_monday', 'day_tuesday', 'language_nl']));
});
