import { mergeStates } from './mergeStates';
import type { PersistConfig } from './persistReducer';
import { formatRecord, type StoredRecord, type UnreadableEntries } from './storedRecord';

/** The slice in the store. */
export interface KeptSlice {
  readonly initial: object;
  get(): object;
  replace(state: object): void;
}

/** One slice in the store, beside what storage holds of it. */
export class SliceState {
  isRehydrated = false;
  /** The names of the records that have yet to join the slice. */
  keptAside: string[] = [];

  /** The state that storage holds, as far as is known, and each one that has followed it. */
  private history: object[];
  private unreadable: UnreadableEntries = {};
  private readonly takenIn = new Set<string>();
  /** Whatever the record holds is void, until the cleared state is written. */
  private isClearing = false;

  constructor(
    private readonly config: PersistConfig,
    private readonly slice: KeptSlice,
  ) {
    this.history = [slice.initial];
    this.noticeChange();
  }

  get hasChanges(): boolean {
    return this.history.length > 1;
  }

  /** Tells whether the slice has changed since the last call. */
  noticeChange(): boolean {
    const state = this.slice.get();
    if (state === this.history.at(-1)) return false;
    this.history.push(state);
    return true;
  }

  /** Makes every unsaved change once more, on top of the record. One by one, so that what was undone stays undone. */
  takeIn(reading: StoredRecord | 'absent' | 'unreadable'): void {
    const record = typeof reading === 'object' && !this.isClearing ? reading : undefined;
    const mustWrite = this.hasChanges || reading === 'unreadable' || (record && record.version < this.config.version);
    this.isRehydrated = true;
    this.unreadable = record?.unreadable ?? {};
    if (this.isClearing) this.keptAside = [];
    if (record) this.keptAside = record.keptAside.filter((name) => !this.takenIn.has(name));

    const stored = { ...this.slice.initial, ...record?.state };
    const rules = { initial: this.slice.initial, idFields: this.config.idFields };
    const merged = this.history
      .slice(1)
      .reduce((state, after, index) => mergeStates(this.history[index]!, state, after, rules), stored);
    const state = this.withBookkeeping(merged);
    this.history = mustWrite ? [stored, state] : [state];
    this.slice.replace(state);
  }

  /** Only once, or what the traveller removes afterwards would come back. */
  takeInKeptAside(name: string, record: StoredRecord): void {
    if (!this.keptAside.includes(name)) return;
    const { takeInKeptAside, idFields } = this.config;
    const earlier = { ...this.slice.initial, ...record.state };
    const state = takeInKeptAside!(this.slice.get() as never, earlier as never, idFields);
    this.takenIn.add(name);
    this.keptAside = this.keptAside.filter((other) => other !== name);
    for (const [member, entries] of Object.entries(record.unreadable)) {
      this.unreadable[member] = [...(this.unreadable[member] ?? []), ...entries];
    }
    this.slice.replace(this.withBookkeeping(state));
  }

  clear(): void {
    this.isClearing = true;
    this.keptAside = [];
    this.unreadable = {};
    this.slice.replace(this.withBookkeeping(this.slice.initial));
  }

  /** Hands the record over to be written. */
  async save(write: (text: string) => Promise<void>): Promise<void> {
    const { unreadable, keptAside, isClearing } = this;
    const { length } = this.history;
    await write(formatRecord({ state: this.history.at(-1)!, unreadable, keptAside }, this.config));
    this.history = this.history.slice(length - 1);
    if (isClearing) this.isClearing = false;
  }

  private withBookkeeping(state: object): object {
    return { ...state, _persist: { version: this.config.version, rehydrated: this.isRehydrated } };
  }
}
