import { ChangedElsewhereError } from '@/platform/storage/ChangedElsewhereError';
import type { PersistConfig } from './persistReducer';
import { type Reading, RecordReader } from './RecordReader';
import { SaveLoop } from './SaveLoop';
import { type KeptSlice, SliceState } from './SliceState';

/**
 * Keeps one slice on the device, in the record "persist:" and its key. While that record can't be read, for whatever
 * reason, it is left alone and the slice lives in the next free one of "persist:KEY#2", "persist:KEY#3" and so on.
 * Once it can be read, be it by a later version of the app, everything moves back.
 */
export class SliceKeeper {
  /** Kept when the slice is restored, or when the app should no longer wait for it. */
  readonly ready: Promise<void>;
  private stopWaiting!: () => void;

  private readonly state: SliceState;
  private readonly reader: RecordReader;
  private readonly opened: Promise<void>;

  /** The record that is written, once it is known. */
  private home?: string;
  /** Records whose content has moved home. */
  private readonly emptied: string[] = [];
  /** Another page of the app has written home. */
  private isOutdated = false;

  private readonly saving = new SaveLoop({
    isLeft: () => this.home !== undefined && (this.isOutdated || this.state.hasChanges || this.emptied.length > 0),
    proceed: () => this.proceed(this.home!),
    onFailure: (error) => this.reportFailure(error),
  });

  constructor(
    private readonly config: PersistConfig,
    slice: KeptSlice,
  ) {
    this.ready = new Promise((resolve) => {
      this.stopWaiting = resolve;
    });
    this.state = new SliceState(config, slice);
    this.reader = new RecordReader(config, this.stopWaiting);
    this.opened = this.open().finally(this.stopWaiting);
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

  private async open(): Promise<void> {
    const first = this.reader.read(this.nameOf(1));
    const second = this.reader.read(this.nameOf(2));
    const isInTime = await Promise.race([first.then(() => true), this.ready.then(() => false)]);
    if (isInTime) this.takeInFirst(await first);
    else first.then((reading) => this.takeInFirst(reading));

    await this.takeInOthers(second);
    this.saving.start();
  }

  private takeInFirst(reading: Reading): void {
    this.state.takeInFirst(reading, reading === 'unreadable' || !this.home);
    if (reading === 'unreadable') return;
    if (this.home) this.emptied.push(this.home);
    this.home = this.nameOf(1);
  }

  private async takeInOthers(second = this.reader.read(this.nameOf(2))): Promise<void> {
    for (let number = 2; ; number++) {
      const name = this.nameOf(number);
      const reading = await (number === 2 ? second : this.reader.read(name));
      if (reading === 'unreadable') continue;
      if (reading !== 'absent') {
        this.state.takeInLater(reading, !this.home);
        if (this.home) this.emptied.push(name);
      }
      this.home ??= name;
      if (reading === 'absent') return;
    }
  }

  private async proceed(home: string): Promise<void> {
    if (this.isOutdated) await this.takeInOtherPage(home);
    else if (this.state.hasChanges) await this.write(home);
    else await this.removeEmptied();
  }

  private async removeEmptied(): Promise<void> {
    await this.config.storage.removeItem(this.emptied[0]!);
    this.emptied.shift();
  }

  private async write(home: string): Promise<void> {
    try {
      await this.state.save((text) => this.config.storage.setItem(home, text));
    } catch (error) {
      if (!(error instanceof ChangedElsewhereError)) throw error;
      this.isOutdated = true;
    }
  }

  private async takeInOtherPage(home: string): Promise<void> {
    this.isOutdated = false;
    const reading = await this.reader.read(home);
    if (reading !== 'unreadable') return this.state.takeInOtherPage(reading);
    // Written by a later version of the app. The slice moves on, perhaps into a record that was to be removed.
    this.home = undefined;
    this.emptied.length = 0;
    await this.takeInOthers();
  }

  private reportFailure(error: unknown): void {
    const { key, writeFailHandler } = this.config;
    if (writeFailHandler) writeFailHandler(error);
    else console.warn(`Could not write [${key}] to storage, it is tried again`, error);
  }

  private nameOf(number: number): string {
    return `persist:${this.config.key}${number === 1 ? '' : `#${number}`}`;
  }
}
