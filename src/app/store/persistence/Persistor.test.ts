import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { Injector } from '@/app/registry/Injector';
import { ChangedElsewhereError } from '@/platform/storage/ChangedElsewhereError';
import { LostKeyError } from '@/platform/storage/LostKeyError';
import { initializeStore } from '../initializeStore';
import { StoreComposition } from '../StoreComposition';
import { addMissingEntries } from './addMissingEntries';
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
  jest.spyOn(console, 'warn').mockImplementation();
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
    copyItem: jest.fn(async (key: string, copyKey: string) => void disk.set(copyKey, disk.get(key)!)),
    getAllKeys: async () => [...disk.keys()],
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
      remove: (state, { payload }: PayloadAction<string>) => {
        state.tickets = state.tickets.filter(({ id }) => id !== payload);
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
    remove: (id: string) => store.dispatch(slice.actions.remove(id)),
    clear: () => persistor.clear('tickets' as never),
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
  expect([app.persistor.isFirstStart, next.persistor.isFirstStart]).toEqual([true, false]);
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

test('while storage doesn’t give the record the app opens, confirms nothing, and keeps asking', async () => {
  disk.set(record, stored(2, ticket('a')));
  const storage = openDisk();
  const getItem = storage.getItem.getMockImplementation();
  storage.getItem.mockRejectedValue(new Error('Keychain is locked'));
  const app = await openApp(storage);
  app.buy('b');
  await expect(app.persistor.flush()).rejects.toThrow('Keychain is locked');
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect([...disk]).toEqual([[record, stored(2, ticket('a'))]]);

  storage.getItem.mockImplementation(getItem);
  await jest.advanceTimersByTimeAsync(60_000);
  expect([...disk]).toEqual([[record, stored(2, ticket('a'), ticket('b'))]]);
});

test('a record that arrives after 25 seconds lies below what the traveller has touched meanwhile', async () => {
  disk.set(record, stored(2, ticket('a'), ticket('b')));
  const storage = openDisk();
  storage.getItem.mockImplementationOnce(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 25_000));
    return storage.getItem(key);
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
  app.remove('b');
  app.buy('c');
  const flushing = expect(app.persistor.flush()).rejects.toThrow('Storage does not answer');
  await jest.advanceTimersByTimeAsync(5000);
  await flushing;
  expect(storage.setItem).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(5000);
  expect(app.tickets()).toEqual(['a', 'c']);
  expect([...disk]).toEqual([[record, stored(2, ticket('a'), ticket('c'))]]);
});

describe('a record that can’t be read', () => {
  const takingIn = { takeInKeptAside: addMissingEntries };
  const faulty = { ...takingIn, migrations: { 2: () => JSON.parse('') } };

  test.each([
    ['half of one', stored(2, ticket('a')).slice(0, 40)],
    ['of a later version', stored(3, ticket('a'))],
    ['whose migration fails', stored(1, ticket('a'))],
    ['whose key is lost', 'sealed'],
  ])('is kept aside once, and the slice starts anew: %s', async (_, text) => {
    disk.set(record, text);
    const storage = openDisk();
    const getItem = storage.getItem.getMockImplementation()!;
    storage.getItem.mockImplementation(async (key) => {
      if ((await getItem(key)) === 'sealed') throw new LostKeyError();
      return getItem(key);
    });
    storage.copyItem.mockRejectedValueOnce(new Error('Disk is full'));
    await openApp(storage, faulty);

    const next = await openApp(storage, faulty);
    next.buy('b');
    await next.persistor.flush();
    expect(next.tickets()).toEqual(['b']);
    expect([...disk.values()].slice(1)).toEqual([text]);
  });

  test('adds what the slice lacks once an update can read it, and only once', async () => {
    disk.set(record, stored(1, ticket('a'), ticket('b'), ticket('c')));
    const app = await openApp(openDisk(), faulty);
    app.buy('b');
    await app.persistor.flush();

    const keptAside = [...disk].slice(1);
    const updated = await openApp(openDisk(), takingIn);
    expect(updated.tickets()).toEqual(['b', 'a', 'c']);
    updated.remove('a');
    await updated.persistor.flush();
    expect([...disk.keys()]).toEqual([record]);

    // As if the app had been killed before it removed the copy.
    disk = new Map([...disk, ...keptAside]);
    expect((await openApp(openDisk(), takingIn)).tickets()).toEqual(['b', 'c']);
  });

  test('goes when the slice is cleared, as does an unreadable entry', async () => {
    disk.set(`${record}#earlier`, stored(1, ticket('a')));
    disk.set(record, stored(2, ticket('b'), { id: 'c' }));
    const app = await openApp(openDisk(), faulty);
    await app.clear();
    expect(app.tickets()).toEqual([]);
    expect([...disk]).toEqual([[record, stored(2)]]);
  });

  test('is left alone when a later version of the app writes it in another page', async () => {
    const old = await openApp();
    const updated = await openApp(openDisk(), { version: 3 });
    updated.buy('a');
    await updated.persistor.flush();
    old.buy('b');
    await expect(old.persistor.flush()).rejects.toThrow('Another page');
    expect([...disk]).toEqual([[record, stored(3, ticket('a'))]]);
  });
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
