import { mergeStates } from './mergeStates';
import type { PersistConfig } from './persistReducer';
import type { Reading } from './RecordReader';
import { formatRecord, type UnreadableEntries } from './storedRecord';

/** The slice in the store. */
export interface KeptSlice {
  readonly initial: object;
  get(): object;
  /** `isRehydrated`: nothing more is expected from storage. */
  replace(state: object, isRehydrated: boolean): void;
}

/** One slice in the store, beside what storage holds of it. */
export class SliceState {
  private saved: object;
  private unreadable: UnreadableEntries = {};
  private isRehydrated = false;

  constructor(
    private readonly config: PersistConfig,
    private readonly slice: KeptSlice,
  ) {
    this.saved = slice.initial;
  }

  get hasChanges(): boolean {
    return this.slice.get() !== this.saved;
  }

  /** The first record lies below whatever has changed since the app started. */
  takeInFirst(reading: Reading, isOnlyRecord: boolean): void {
    this.isRehydrated = true;
    const merged = mergeStates(this.slice.initial, this.unpack(reading), this.slice.get());
    this.restore(merged, isOnlyRecord && !this.isOld(reading));
  }

  /** Any other record holds later changes than the first. */
  takeInLater(reading: Reading, isOnlyRecord: boolean): void {
    const merged = mergeStates(this.slice.initial, this.slice.get(), this.unpack(reading));
    this.restore(merged, isOnlyRecord && !this.isOld(reading));
  }

  /** The record as another page of the app has written it since this page did. */
  takeInOtherPage(reading: Reading): void {
    this.unreadable = {};
    const theirs = this.unpack(reading);
    const hadChanges = this.hasChanges;
    this.restore(mergeStates(this.saved, theirs, this.slice.get()), true);
    if (hadChanges) this.saved = theirs;
  }

  /** Hands the record over to be written. */
  async save(write: (text: string) => Promise<void>): Promise<void> {
    const state = this.slice.get();
    await write(formatRecord(state, this.unreadable, this.config));
    this.saved = state;
  }

  /** `isStored`: storage holds the same, so that only changes made before are left to be written. */
  private restore(state: object, isStored: boolean): void {
    const hadChanges = this.hasChanges;
    this.slice.replace(state, this.isRehydrated);
    if (isStored && !hadChanges) this.saved = this.slice.get();
  }

  /** Members that the record lacks keep their initial value. */
  private unpack(reading: Reading): object {
    if (typeof reading === 'string') return this.slice.initial;
    for (const [member, entries] of Object.entries(reading.unreadable)) {
      this.unreadable[member] = [...(this.unreadable[member] ?? []), ...entries];
    }
    return { ...this.slice.initial, ...reading.state };
  }

  private isOld(reading: Reading): boolean {
    return typeof reading !== 'string' && reading.version < this.config.version;
  }
}
