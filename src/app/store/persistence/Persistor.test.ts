import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { Injector } from '@/app/registry/Injector';
import { ChangedElsewhereError } from '@/platform/storage/ChangedElsewhereError';
import { initializeStore } from '../initializeStore';
import { StoreComposition } from '../StoreComposition';
import { Persistor } from './Persistor';
import { type ListTransform, type PersistConfig, persistReducer } from './persistReducer';

interface Ticket {
  id: string;
  boughtAt: DateTime;
}

const ticketTransform: ListTransform<Ticket, { id: string; boughtAt: string }> = {
  key: 'tickets',
  store: ({ id, boughtAt }) => ({ id, boughtAt: boughtAt.toISO()! }),
  restore: ({ id, boughtAt }) => {
    if (typeof boughtAt !== 'string') throw new Error('A ticket without a date');
    return { id, boughtAt: DateTime.fromISO(boughtAt) };
  },
};

const record = 'persist:tickets';
const today = '2026-03-02T08:15:00.000+01:00';
const ticket = (id: string) => ({ id, boughtAt: today });
const stored = (version: number, ...tickets: (object | null)[]) => JSON.stringify({ tickets, _persist: { version } });

/** What the phone holds while the app comes and goes. */
let disk: Map<string, string>;

beforeEach(() => {
  jest.useFakeTimers();
  disk = new Map();
});

/** Storage as one page of the app sees it: it doesn't replace what another page has written since. */
function openDisk() {
  const seen = new Map<string, string | undefined>();
  return {
    getItem: jest.fn(async (key: string) => {
      seen.set(key, disk.get(key));
      return disk.get(key) ?? null;
    }),
    setItem: jest.fn(async (key: string, value: string) => {
      if (disk.get(key) !== seen.get(key)) throw new ChangedElsewhereError(key);
      disk.set(key, value);
      seen.set(key, value);
    }),
    removeItem: jest.fn(async (key: string) => void disk.delete(key)),
  };
}

function startApp(storage = openDisk(), config: Partial<PersistConfig> = {}) {
  const initialState = { tickets: [] as Ticket[] };
  const slice = createSlice({
    name: 'tickets',
    initialState,
    reducers: {
      buy: (state, { payload }: PayloadAction<string>) => {
        state.tickets.push({ id: payload, boughtAt: DateTime.fromISO(today) });
      },
    },
  });
  const persistence = { key: 'tickets', storage, version: 2, migrations: {}, transforms: [ticketTransform], ...config };
  const factory = () => ({ reducer: persistReducer(persistence, slice.reducer) });

  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ tickets: factory } as object));
  const store = injector.resolve(initializeStore);
  const persistor = injector.resolve(Persistor);
  const read = () => store.getState() as unknown as { tickets: typeof initialState & { _persist: object } };
  return {
    persistor,
    buy: (id: string) => store.dispatch(slice.actions.buy(id)),
    tickets: () => read().tickets.tickets.map(({ id }) => id),
    bookkeeping: () => read().tickets._persist,
  };
}

async function openApp(...parameters: Parameters<typeof startApp>) {
  const app = startApp(...parameters);
  await jest.advanceTimersByTimeAsync(1000);
  await app.persistor.ready;
  return app;
}

test('what was confirmed is there when the app was closed before its next write', async () => {
  const storage = openDisk();
  const app = await openApp(storage);
  app.buy('a');
  await app.persistor.flush();
  storage.setItem.mockReturnValue(new Promise(() => {}));
  app.buy('b');

  const next = await openApp();
  expect(next.tickets()).toEqual(['a']);
  expect(next.bookkeeping()).toEqual({ version: 2, rehydrated: true });
});

test('a write that storage refuses is reported, and done as soon as there is room', async () => {
  const storage = openDisk();
  const writeFailHandler = jest.fn();
  const app = await openApp(storage, { writeFailHandler });
  const full = new Error('QuotaExceededError');
  storage.setItem.mockRejectedValueOnce(full);
  app.buy('a');

  await expect(app.persistor.flush()).rejects.toBe(full);
  expect(writeFailHandler).toHaveBeenCalledWith(full);
  expect(app.tickets()).toEqual(['a']);

  await jest.advanceTimersByTimeAsync(2000);
  expect((await openApp()).tickets()).toEqual(['a']);
});

test('a record that storage gives on the second try is restored before the app opens', async () => {
  disk.set(record, stored(2, ticket('a')));
  const storage = openDisk();
  storage.getItem.mockRejectedValueOnce(new Error('Keychain is busy'));

  expect((await openApp(storage)).tickets()).toEqual(['a']);
});

test('a record that storage never gives doesn’t keep the app from opening, nor new tickets from being kept', async () => {
  disk.set(record, stored(2, ticket('a')));
  const refusing = () => {
    const storage = openDisk();
    const { getItem } = openDisk();
    storage.getItem.mockImplementation((key) =>
      key === record ? Promise.reject(new Error('Wrong key')) : getItem(key),
    );
    return storage;
  };
  const app = await openApp(refusing());
  app.buy('b');
  await app.persistor.flush();

  expect((await openApp(refusing())).tickets()).toEqual(['b']);
  expect((await openApp()).tickets()).toEqual(['a', 'b']);
});

test('a record that arrives after 16 seconds joins what was bought meanwhile', async () => {
  disk.set(record, stored(2, ticket('a')));
  const storage = openDisk();
  const { getItem } = openDisk();
  storage.getItem.mockImplementationOnce(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 16_000));
    return storage.getItem(key) ?? getItem(key);
  });
  const app = startApp(storage, { timeout: 15_000 });
  const isOpen = jest.fn();
  app.persistor.ready.then(isOpen);

  await jest.advanceTimersByTimeAsync(14_900);
  expect(isOpen).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(isOpen).toHaveBeenCalled();
  expect(app.bookkeeping()).toEqual({ version: 2, rehydrated: false });

  app.buy('b');
  await app.persistor.flush();
  expect(disk.get(record)).toBe(stored(2, ticket('a')));
  const afterSuddenEnd = new Map(disk);

  await jest.advanceTimersByTimeAsync(1000);
  expect(app.tickets()).toEqual(['a', 'b']);
  expect([...disk]).toEqual([[record, stored(2, ticket('a'), ticket('b'))]]);

  disk = afterSuddenEnd;
  expect((await openApp()).tickets()).toEqual(['a', 'b']);
});

test.each([
  ['half a record', stored(2, ticket('a')).slice(0, 40), {}],
  ['a record of a later version', stored(3, ticket('a')), {}],
  [
    'a record whose migration fails',
    stored(1, ticket('a')),
    {
      migrations: {
        2: () => {
          throw new Error('No such member');
        },
      },
    },
  ],
])('%s is left alone, and the app goes on beside it', async (_, text, config) => {
  disk.set(record, text);
  const app = await openApp(openDisk(), config);
  app.buy('b');
  await app.persistor.flush();
  expect(disk.get(record)).toBe(text);

  const next = await openApp(openDisk(), config);
  next.buy('c');
  await next.persistor.flush();
  expect(next.tickets()).toEqual(['b', 'c']);
  expect(disk.get(record)).toBe(text);

  // An update of the app can read it, or it is mended.
  if (text.length === 40) disk.set(record, stored(2, ticket('a')));
  const updated = await openApp(openDisk(), { version: 3 });
  expect(updated.tickets()).toEqual(['a', 'b', 'c']);
  expect([...disk.keys()]).toEqual([record]);
});

test('a second record goes once its tickets are in the first, also when storage refuses that at first', async () => {
  disk.set(record, stored(2, ticket('a')));
  disk.set(`${record}#2`, stored(2, ticket('b')));
  const storage = openDisk();
  storage.removeItem.mockRejectedValueOnce(new Error('Database is locked'));
  jest.spyOn(console, 'warn').mockImplementation();

  await openApp(storage);
  await jest.advanceTimersByTimeAsync(2000);
  expect([...disk]).toEqual([[record, stored(2, ticket('a'), ticket('b'))]]);
});

test('one unreadable entry costs no other, and is written back as it was', async () => {
  const damaged = { id: 'b', barcode: 'data:image/png;base64,AAAA' };
  disk.set(record, stored(2, ticket('a'), damaged, null, ticket('c')));

  const app = await openApp();
  expect(app.tickets()).toEqual(['a', 'c']);
  app.buy('d');
  await app.persistor.flush();

  expect(JSON.parse(disk.get(record)!).tickets).toEqual([ticket('a'), ticket('c'), ticket('d'), damaged]);
});

test('two open pages keep each other’s changes', async () => {
  disk.set(record, stored(2, ticket('a')));
  const [one, other] = [await openApp(), await openApp()];
  one.buy('b');
  await one.persistor.flush();
  other.buy('c');
  await other.persistor.flush();
  one.buy('d');
  await one.persistor.flush();

  expect(one.tickets()).toEqual(['a', 'b', 'c', 'd']);
  expect((await openApp()).tickets()).toEqual(['a', 'b', 'c', 'd']);
});
