import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PersistenceGate } from './PersistenceGate';
import type { Persistor } from './Persistor';
import { whenLifted } from './whenLifted';

test.each([
  ['has ended', () => Promise.resolve()],
  ['has failed', () => Promise.reject(new Error('No permission'))],
])('the first view waits for the stored state, then until what must come before it %s', async (_, end) => {
  let restore = () => {};
  let finish = () => {};
  const ready = new Promise<void>((resolve) => {
    restore = resolve;
  });
  const beforeLift = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)).then(end));
  render(
    <PersistenceGate until={() => whenLifted({ ready } as Persistor, beforeLift)}>
      <Text>Plan your trip</Text>
    </PersistenceGate>,
  );
  await act(async () => {});
  expect(beforeLift).not.toHaveBeenCalled();

  await act(async () => restore());
  expect(beforeLift).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Plan your trip')).toBeNull();

  await act(async () => finish());
  expect(screen.getByText('Plan your trip')).toBeTruthy();
});
