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

  /** The state that storage holds, as far as is known, and each one that has followed it. */
  private history: object[];
  private unreadable: UnreadableEntries = {};
  private takenIn = new Set<string>();
  private clearing: 'none' | 'unsaved' | 'saved' = 'none';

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
    const record = typeof reading === 'object' && this.clearing !== 'unsaved' ? reading : undefined;
    const mustWrite = this.hasChanges || reading === 'unreadable' || (record && record.version < this.config.version);
    this.isRehydrated = true;
    this.unreadable = record?.unreadable ?? {};
    for (const name of record?.takenIn ?? []) this.takenIn.add(name);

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
    if (this.takenIn.has(name) || this.clearing !== 'none') return;
    const { takeInKeptAside, idFields } = this.config;
    const keptAside = { ...this.slice.initial, ...record.state };
    const state = takeInKeptAside!(this.slice.get() as never, keptAside as never, idFields);
    this.takenIn.add(name);
    for (const [member, entries] of Object.entries(record.unreadable)) {
      this.unreadable[member] = [...(this.unreadable[member] ?? []), ...entries];
    }
    this.slice.replace(this.withBookkeeping(state));
  }

  clear(): void {
    this.clearing = 'unsaved';
    this.unreadable = {};
    this.slice.replace(this.withBookkeeping(this.slice.initial));
  }

  /** Hands the record over to be written. */
  async save(write: (text: string) => Promise<void>): Promise<void> {
    const { length } = this.history;
    const isClearing = this.clearing === 'unsaved';
    const record = { state: this.history.at(-1)!, unreadable: this.unreadable, takenIn: [...this.takenIn] };
    await write(formatRecord(record, this.config));
    this.history = this.history.slice(length - 1);
    if (isClearing) this.clearing = 'saved';
  }

  private withBookkeeping(state: object): object {
    return { ...state, _persist: { version: this.config.version, rehydrated: this.isRehydrated } };
  }
}
