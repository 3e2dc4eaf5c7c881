import { ChangedElsewhereError } from '@/platform/storage/ChangedElsewhereError';
import { mergeStates } from './mergeStates';
import type { PersistConfig } from './persistReducer';
import { type Reading, RecordReader } from './RecordReader';
import { SaveLoop } from './SaveLoop';
import { formatRecord, type UnreadableEntries } from './storedRecord';

/** The slice in the store. */
export interface KeptSlice {
  readonly initial: object;
  get(): object;
  /** `isRehydrated`: nothing more is expected from storage. */
  replace(state: object, isRehydrated: boolean): void;
}

/**
 * Keeps one slice on the device, in the record "persist:" and its key. While that record can't be read, for whatever
 * reason, it is left alone and the slice lives in the next free one of "persist:KEY#2", "persist:KEY#3" and so on.
 * Once it can be read, be it by a later version of the app, everything moves back.
 */
export class SliceKeeper {
  /** Kept when the slice is restored, or when the app should no longer wait for it. */
  readonly ready: Promise<void>;
  private stopWaiting!: () => void;

  private readonly reader: RecordReader;
  private readonly opened: Promise<void>;
  private isRehydrated = false;

  /** The record that is written, once it is known. */
  private home?: string;
  /** The state that it holds. */
  private saved: object;
  private unreadable: UnreadableEntries = {};
  /** Records whose content has moved home. */
  private readonly emptied: string[] = [];
  /** Another page of the app has written home. */
  private isOutdated = false;

  private readonly saving = new SaveLoop({
    isLeft: () => this.home !== undefined && (this.isOutdated || this.hasChanges || this.emptied.length > 0),
    proceed: () => {
      if (this.isOutdated) return this.joinOtherPage(this.home!);
      return this.hasChanges ? this.write(this.home!) : this.config.storage.removeItem(this.emptied.pop()!);
    },
    onFailure: (error) => this.config.writeFailHandler?.(error),
  });

  constructor(
    private readonly config: PersistConfig,
    private readonly slice: KeptSlice,
  ) {
    this.saved = slice.get();
    this.ready = new Promise((resolve) => {
      this.stopWaiting = resolve;
    });
    this.reader = new RecordReader(config, this.stopWaiting);
    this.opened = this.open();
    config.storage.watch?.((name) => {
      if (name !== this.home) return;
      this.isOutdated = true;
      this.saving.start();
    });
  }

  /** To be called after every change in the store. */
  noticeChange(): void {
    this.saving.start();
  }

  /** Kept once every change so far is in storage. */
  async flush(): Promise<void> {
    await this.opened;
    await this.saving.finish();
  }

  private get hasChanges(): boolean {
    return this.slice.get() !== this.saved;
  }

  private async open(): Promise<void> {
    const first = this.reader.read(this.nameOf(1));
    const second = this.reader.read(this.nameOf(2));
    const isInTime = await Promise.race([first.then(() => true), this.ready.then(() => false)]);
    if (isInTime) this.takeInFirst(await first);
    else first.then((reading) => this.takeInFirst(reading));

    await this.takeInOthers(second);
    this.stopWaiting();
    this.saving.start();
  }

  /** The first record lies below whatever has changed since the app started. */
  private takeInFirst(reading: Reading): void {
    this.isRehydrated = true;
    const isSaved = !this.hasChanges && (reading === 'unreadable' || (!this.home && !this.isOld(reading)));
    this.restore(mergeStates(this.slice.initial, this.unpack(reading), this.slice.get()), isSaved);
    if (reading === 'unreadable') return;

    if (this.home) this.emptied.push(this.home);
    this.home = this.nameOf(1);
  }

  /** The others hold later changes than the first. */
  private async takeInOthers(second = this.reader.read(this.nameOf(2))): Promise<void> {
    for (let number = 2; ; number++) {
      const name = this.nameOf(number);
      const reading = await (number === 2 ? second : this.reader.read(name));
      if (reading === 'unreadable') continue;
      if (reading !== 'absent') {
        const isSaved = !this.hasChanges && !this.home && !this.isOld(reading);
        this.restore(mergeStates(this.slice.initial, this.slice.get(), this.unpack(reading)), isSaved);
        if (this.home) this.emptied.push(name);
      }
      this.home ??= name;
      if (reading === 'absent') return;
    }
  }

  private async write(home: string): Promise<void> {
    const state = this.slice.get();
    try {
      await this.config.storage.setItem(home, formatRecord(state, this.unreadable, this.config));
      this.saved = state;
    } catch (error) {
      if (!(error instanceof ChangedElsewhereError)) throw error;
      this.isOutdated = true;
    }
  }

  private async joinOtherPage(home: string): Promise<void> {
    this.isOutdated = false;
    const reading = await this.reader.read(home);
    if (reading === 'unreadable') {
      this.home = undefined;
      return this.takeInOthers();
    }
    this.unreadable = {};
    const theirs = this.unpack(reading);
    const hadChanges = this.hasChanges;
    this.restore(mergeStates(this.saved, theirs, this.slice.get()), !hadChanges);
    if (hadChanges) this.saved = theirs;
  }

  private restore(state: object, isSaved: boolean): void {
    this.slice.replace(state, this.isRehydrated);
    if (isSaved) this.saved = this.slice.get();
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

  private nameOf(number: number): string {
    return `persist:${this.config.key}${number === 1 ? '' : `#${number}`}`;
  }
}
