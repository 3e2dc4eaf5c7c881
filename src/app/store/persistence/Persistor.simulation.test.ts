import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Injector } from '@/app/registry/Injector';
import { initializeStore } from '../initializeStore';
import { StoreComposition } from '../StoreComposition';
import { addMissingEntries } from './addMissingEntries';
import { Persistor } from './Persistor';
import { type PersistConfig, persistReducer } from './persistReducer';

// Each seed is the life of one phone: starts over a storage that fails, answers late and out of order, and is killed
// at any step. After each kill a healthy start must show everything as it was last confirmed, or later.

const phones = 150;
const startsPerPhone = 8;
const things = ['account', 'a', 'b', 'c'];
const allThings = [...things, 'kept aside'];

interface Wallet {
  cards: { xBot: string; value: number }[];
  account?: number;
}

type Disk = Map<string, string>;
type Fate = 'done' | 'refused' | 'done, but reported as failed';
type Call = (fate: Fate) => void;
type Random = (below: number) => number;
/** The account or a card, with its new value; none means removed. */
type Change = { thing: string; value?: number };

const slice = createSlice({
  name: 'wallet',
  initialState: { cards: [] } as Wallet,
  reducers: {
    change(state, { payload: { thing, value } }: PayloadAction<Change>) {
      if (thing === 'account') state.account = value;
      state.cards = state.cards.filter(({ xBot }) => xBot !== thing);
      if (thing !== 'account' && value) state.cards.push({ xBot: thing, value });
    },
  },
});

function seededRandom(seed: number): Random {
  let state = seed;
  return (below) => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
}

/** Every call waits in `calls` until the simulation lets it through. */
function openStorage(disk: Disk, calls: Call[]) {
  const call = <Result>(act: () => Result) =>
    new Promise<Result>((resolve, reject) => {
      calls.push((fate) => {
        const result = fate === 'refused' ? undefined : act();
        if (fate === 'done') resolve(result as Result);
        else reject(new Error('Storage fails'));
      });
    });
  return {
    getItem: (key: string) => call(() => disk.get(key) ?? null),
    setItem: (key: string, text: string) => call(() => void disk.set(key, text)),
    removeItem: (key: string) => call(() => void disk.delete(key)),
    copyItem: (key: string, copyKey: string) => call(() => void disk.set(copyKey, disk.get(key)!)),
    getAllKeys: () => call(() => [...disk.keys()]),
  };
}

function startApp(disk: Disk, migrations: PersistConfig['migrations'] = {}) {
  const calls: Call[] = [];
  const storage = openStorage(disk, calls);
  const options = { idFields: { cards: 'xBot' }, takeInKeptAside: addMissingEntries };
  const reducer = persistReducer({ key: 'wallet', storage, version: 2, migrations, ...options }, slice.reducer);
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ wallet: () => ({ reducer }) } as object));
  const store = injector.resolve(initializeStore);
  const wallet = () => (store.getState() as unknown as { wallet: Wallet }).wallet;
  return {
    calls,
    persistor: injector.resolve(Persistor),
    change: (change: Change) => store.dispatch(slice.actions.change(change)),
    valuesOf: (thing: string) =>
      thing === 'account'
        ? [wallet().account].filter((value) => value !== undefined)
        : wallet().cards.flatMap(({ xBot, value }) => (xBot === thing ? [value] : [])),
  };
}

/** For each thing, the values that a start may show: the one last confirmed, and all later ones. */
class Guarantees {
  private changes: Change[] = allThings.map((thing) => ({ thing }));

  add(change: Change): void {
    this.changes.push(change);
  }

  /** Gives the way to confirm the changes of this start that were made so far. */
  prepareConfirming(madeInThisStart: Change[]): () => void {
    const latest = [...new Map(madeInThisStart.map((change) => [change.thing, change])).values()];
    return () => {
      for (const confirmed of latest) {
        const position = this.changes.indexOf(confirmed);
        this.changes = this.changes.filter(({ thing }, index) => thing !== confirmed.thing || index >= position);
      }
    };
  }

  allowedFor(thing: string): number[][] {
    return this.changes.filter((change) => change.thing === thing).map(({ value }) => (value ? [value] : []));
  }
}

/** Lets all that was waiting for a promise go on. */
async function settle(): Promise<void> {
  for (let turn = 0; turn < 30; turn++) await Promise.resolve();
}

async function runUntilKilled(app: ReturnType<typeof startApp>, guarantees: Guarantees, random: Random): Promise<void> {
  const made: Change[] = [];
  const make = (change: Change) => {
    made.push(change);
    guarantees.add(change);
    app.change(change);
  };
  const anyOf = (things: string[]) => things[random(things.length)]!;
  const remove = (thing: string) => app.valuesOf(thing).length > 0 && make({ thing });
  const answer = (fate: Fate) => app.calls.splice(random(app.calls.length), 1)[0]?.(fate);
  const events = [
    () => make({ thing: anyOf(things), value: 1 + random(1_000_000) }),
    () => remove(anyOf(allThings)),
    () => app.persistor.flush().then(guarantees.prepareConfirming(made), () => {}),
    () => jest.advanceTimersByTime([100, 2000, 20_000][random(3)]!),
    () => answer('done'),
    () => answer('done'),
    () => answer('done'),
    () => answer(random(2) ? 'refused' : 'done, but reported as failed'),
  ];
  for (let steps = random(50); steps > 0; steps--) {
    events[random(events.length)]!();
    if (random(4) > 0) await settle();
  }
  await settle();
  jest.clearAllTimers();
}

async function startHealthily(disk: Disk) {
  const app = startApp(new Map(disk));
  await settle();
  while (app.calls.length > 0) {
    app.calls.shift()!('done');
    await settle();
  }
  return app;
}

test('what was confirmed outlives every kill, whatever storage does', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  for (let seed = 1; seed <= phones; seed++) {
    const random = seededRandom(seed * 7919);
    const guarantees = new Guarantees();
    // A card from an older version of the app, whose migration fails in the first few starts.
    const oldCard = { thing: 'kept aside', value: 1 };
    const disk: Disk = new Map([
      ['persist:wallet', '{"cards":[{"xBot":"kept aside","value":1}],"_persist":{"version":1}}'],
    ]);
    guarantees.add(oldCard);
    guarantees.prepareConfirming([oldCard])();
    const faultyStarts = random(3);

    for (let start = 0; start < startsPerPhone; start++) {
      const isFaulty = start < faultyStarts;
      await runUntilKilled(startApp(disk, isFaulty ? { 2: () => JSON.parse('') } : {}), guarantees, random);
      const app = await startHealthily(disk);
      for (const thing of allThings) {
        const allowed = guarantees.allowedFor(thing).map((values) => ({ seed, start, thing, values }));
        expect(allowed).toContainEqual({ seed, start, thing, values: app.valuesOf(thing) });
      }
    }
  }
}, 120_000);
