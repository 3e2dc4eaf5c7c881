/*
 * Exercises the card slice through a started test app, mostly by way of EmvStoreWrapper, and
 * checks order, identity, persistence and rollback. Each test calls start for an app of its own;
 * the first calls it a second time with storage kept, which plays the part of a restart.
 */
import { DateTime } from 'luxon';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';
import { Bearer } from './Bearer';
import { EmvStoreWrapper } from './EmvStoreWrapper';
import { emvStore } from './emvStore';

/**
 * The odd milliseconds are there on purpose: the date travels to ISO text and back, and a lost
 * fraction would show in the toMillis comparison.
 */
const added = DateTime.fromISO('2026-03-02T08:15:00.123');
const bearer = (xBot: string) => new Bearer(xBot, 'Noor', 'card', 'skyBlue', added);

async function start(keepsStorage = false) {
  const { injector, store, persistor } = await startTestApp({ keepsStorage });
  const cards = injector.resolve(EmvStoreWrapper);
  return { cards, persistor, dispatch: store.dispatch, ...injector.resolve(emvStore).actions };
}

test('cards keep their order and date through an edit and a restart, and only in encrypted storage', async () => {
  const { cards, dispatch, updateBearer } = await start();
  await cards.addBearer(bearer('xbot-a'));
  // Differs from the first id in case alone. Both cards must stay, because ids are compared
  // exactly.
  await cards.addBearer(bearer('XBOT-A'));
  await cards.addBearer(bearer('xbot-b'));
  dispatch(updateBearer({ xBot: 'xbot-a', newName: 'Work', newType: 'watch', newColor: 'alertYellow' }));
  await cards.removeBearer('xbot-b');

  const restored = (await start(true)).cards.getAllBearers();
  expect(restored.map(({ xBot, name, type, addedDate }) => [xBot, name, type, addedDate.toMillis()])).toEqual([
    ['xbot-a', 'Work', 'watch', added.toMillis()],
    ['XBOT-A', 'Noor', 'card', added.toMillis()],
  ]);
  expect(await encryptedStorage.getItem('persist:@veluno-redux/emv')).toContain('xbot-a');
  expect(await plainStorage.getItem('persist:@veluno-redux/emv')).toBeNull();
});

test('a second card with the same id, and an edit of an unknown one, fail and change nothing', async () => {
  const { cards, dispatch, updateBearer } = await start();
  await cards.addBearer(bearer('xbot-a'));

  await expect(cards.addBearer(bearer('xbot-a'))).rejects.toThrow('Bearer with this id already exists');
  // A plain dispatch throws at once, so it needs a function around it, whereas the wrapper's
  // addBearer is async and rejects.
  expect(() => dispatch(updateBearer({ xBot: 'other', newName: '', newType: 'card', newColor: 'skyBlue' }))).toThrow(
    'Cannot update',
  );
  expect(cards.getAllBearers()).toHaveLength(1);
});

test('a card that storage refuses isn’t linked, and can be saved again', async () => {
  const { cards, persistor } = await start();
  // Fails a single flush. The second addBearer below reaches the real one again, which shows that
  // the rollback left no duplicate behind.
  jest.spyOn(persistor, 'flush').mockRejectedValueOnce(new Error('disk full'));

  await expect(cards.addBearer(bearer('xbot-a'))).rejects.toThrow('disk full');
  expect(cards.getAllBearers()).toEqual([]);
  await cards.addBearer(bearer('xbot-a'));
  expect(cards.getAllBearers()).toHaveLength(1);
});
