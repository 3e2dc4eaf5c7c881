import { noUsage } from '@/testing/noUsage';
import { startTestGateway, type TestGateway } from '../../../gateway/testGateway';
import { ApiGateway } from '../gateway/ApiGateway';
import { JWTGenerator } from '../gateway/JWTGenerator';
import { Injector } from '../registry/Injector';
import { settingsStore } from '../settings/settingsStore';
import { type AppStore, initializeStore } from '../store/initializeStore';
import { StoreComposition } from '../store/StoreComposition';
import { AnalyticsService } from './AnalyticsService';
import { UsageSelectors } from './UsageSelectors';

let gateway: TestGateway;
let store: AppStore;
let injector: Injector;
let analytics: AnalyticsService;

beforeEach(async () => {
  gateway = await startTestGateway();
  injector = new Injector();
  injector.bindTo(ApiGateway, new ApiGateway(`${gateway.url}/api`, new JWTGenerator()));
  injector.bindTo(StoreComposition, new StoreComposition({ settings: settingsStore }));
  injector.bindTo(UsageSelectors, new UsageSelectors({ ...noUsage, purchases: () => true }));
  store = injector.resolve(initializeStore);
  analytics = injector.resolve(AnalyticsService);
});
afterEach(() => gateway.close());

function holdFirstRequest() {
  const api = injector.resolve(ApiGateway);
  const get = jest.spyOn(api, 'get');
  let letGo = () => {};
  const held = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  const underWay = new Promise<void>((resolve) => {
    get.mockImplementationOnce(async (...request) => {
      resolve();
      await held;
      return api.get(...request);
    });
  });
  return { get, underWay, letGo };
}

const seen = () => gateway.asked('/analytics').map(({ query }) => query);

test('reports go one at a time, in order, and each tells what holds when it is sent', async () => {
  const { underWay, letGo, get } = holdFirstRequest();
  analytics.startSession();
  analytics.reportNavigationWithUrl('velunoapp://appNavigator/map');
  await underWay;
  await new Promise(setImmediate);
  expect(get).toHaveBeenCalledTimes(1);

  const { setSetting } = injector.resolve(settingsStore).actions;
  store.dispatch(setSetting({ setting: 'hasLocationPermission', value: true }));
  letGo();
  await analytics.flush();

  const [start, navigation] = seen();
  expect(start).toMatchObject({ action_name: 'Session/Start', new_visit: '1', dimension7: 'Nee', dimension8: 'Ja' });
  expect(start!._id).toMatch(/^[0-9a-f]{16}$/);
  expect(navigation).toMatchObject({ action_name: 'Session/Navigate', _id: start!._id, dimension7: 'Ja' });
  expect(navigation).toMatchObject({ url: 'velunoapp://appNavigator/map' });
  expect(navigation).not.toHaveProperty('new_visit');
});

test('a report that fails is followed by the next, and nobody else hears of it', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  gateway.order('/analytics', 'broken connection');
  analytics.report('Session/Navigate');
  await analytics.flush();
  expect(error).toHaveBeenCalledTimes(1);

  gateway.mend();
  analytics.report('EMV/CardAdded', { event: { category: 'EMV', action: 'CardAdded', name: '', value: 0 } });
  await analytics.flush();
  expect(seen()).toHaveLength(2);
  expect(seen()[1]).toMatchObject({ e_c: 'EMV', e_a: 'CardAdded', c_a: '1' });
  for (const absent of ['_id', 'e_n', 'e_v', 'url']) expect(seen()[1]).not.toHaveProperty(absent);
});

test('an order is reported with its items and their worth', async () => {
  const orderItems = [
    { sku: 'day', name: 'Day ticket', price: 8.5, quantity: 2 },
    { sku: 'dog', price: 4, quantity: 1 },
  ];
  analytics.report('Order', { orderId: 'o1', orderItems });
  await analytics.flush();
  expect(seen()[0]).toMatchObject({ idgoal: '0', ec_id: 'o1', revenue: '21' });
  expect(JSON.parse(seen()[0]!.ec_items as string)).toEqual([
    ['day', 'Day ticket', '', 8.5, 2],
    ['dog', '', '', 4, 1],
  ]);
});
