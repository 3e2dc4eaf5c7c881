import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Injector } from '@/app/registry/Injector';
import { PersistenceGate } from '@/app/store/persistence/PersistenceGate';
import { Persistor } from '@/app/store/persistence/Persistor';
import { runStartSteps, type StartStep } from './runStartSteps';

const restoreMillis = 200;
const takes = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));
const pass = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));
const isShown = () => screen.queryByText('Plan your trip') !== null;

beforeEach(() => jest.useFakeTimers());

function start(isFirstStart: boolean, whileRestoring: StartStep[], onceRestored: StartStep[]) {
  const injector = new Injector();
  injector.bindTo(Persistor, { ready: takes(restoreMillis), isFirstStart } as Persistor);
  render(
    <PersistenceGate until={() => runStartSteps(injector, { whileRestoring, onceRestored })}>
      <Text>Plan your trip</Text>
    </PersistenceGate>,
  );
}

test('steps begin in their order, wait for no other and fail alone; the first view waits for them all', async () => {
  const begun: string[] = [];
  const step = (name: string, work: () => unknown) => () => {
    begun.push(name);
    return work();
  };
  start(
    false,
    [step('notifications', () => Promise.reject(new Error('No push service')))],
    [step('products', () => takes(500)), step('permissions', () => JSON.parse('')), step('texts', () => takes(400))],
  );
  await pass(restoreMillis - 1);
  expect(begun).toEqual(['notifications']);

  await pass(1);
  expect(begun).toEqual(['notifications', 'products', 'permissions', 'texts']);
  await pass(499);
  expect(isShown()).toBe(false);
  await pass(1);
  expect(isShown()).toBe(true);
});

test.each([
  ['the first start', true, 5000],
  ['a later start', false, 1000],
])('steps that never end hold %s up for a while only', async (_, isFirstStart, millis) => {
  const silence = () => new Promise(() => {});
  start(isFirstStart, [() => silence()], [() => silence(), () => silence()]);
  await pass(restoreMillis + millis - 1);
  expect(isShown()).toBe(false);
  await pass(1);
  expect(isShown()).toBe(true);
});
