import { Log } from '@/app/log/Log';
import { RetryLoop } from '@/app/time/RetryLoop';
import { ChangedElsewhereError } from '@/platform/storage/ChangedElsewhereError';
import { KeptAsideRecords } from './KeptAsideRecords';
import type { PersistConfig } from './persistReducer';
import { readRecord } from './readRecord';
import { type KeptSlice, SliceState } from './SliceState';
import { recordName } from './storedRecord';

const defaultTimeout = 5000;
const failuresWorthWaitingFor = 3;

/** Keeps one slice in its one record. It never writes over a record that it hasn't either taken in or kept aside. */
export class SliceKeeper {
  /** Resolves when the slice is restored, or when the app should no longer wait for it. */
  readonly ready: Promise<void>;
  /** The start of the app found no record. */
  isNew = false;

  private readonly name: string;
  private readonly state: SliceState;
  private readonly keptAside: KeptAsideRecords;
  private stopWaiting!: () => void;
  private failedReads = 0;
  /** The record hasn't been read yet, or another page of the app has written it since. */
  private mustRead = true;

  private readonly loop = new RetryLoop({
    isLeft: () => this.mustRead || this.state.hasChanges,
    proceed: () => (this.mustRead ? this.read() : this.write()),
    onFailure: (error) => this.reportFailure(error),
  });

  constructor(
    private readonly config: PersistConfig,
    slice: KeptSlice,
  ) {
    this.name = recordName(config);
    this.state = new SliceState(config, slice);
    this.keptAside = new KeptAsideRecords(config);
    this.ready = new Promise((resolve) => {
      const alarm = setTimeout(resolve, config.timeout ?? defaultTimeout);
      this.stopWaiting = () => {
        clearTimeout(alarm);
        resolve();
      };
    });
    config.storage.watch?.((name) => {
      if (name !== this.name) return;
      this.mustRead = true;
      this.loop.start();
    });
    this.loop.start();
  }

  /** To be called after every action. */
  noticeChange(): void {
    if (this.state.noticeChange()) this.loop.start();
  }

  /** Resolves once every change so far is in storage. */
  flush(): Promise<void> {
    return this.loop.finish();
  }

  /** Takes in what another page of the app may have written a moment ago. */
  async catchUp(): Promise<void> {
    if (!this.config.storage.watch) return;
    this.mustRead = true;
    await this.loop.finish();
  }

  async clear(): Promise<void> {
    this.state.clear();
    await this.flush();
    await this.keptAside.remove(await this.keptAside.names());
  }

  private async read(): Promise<void> {
    const isFirstRead = !this.state.isRehydrated;
    // Lowered beforehand: another page may write while this one reads.
    this.mustRead = false;
    try {
      const record = await readRecord(this.name, this.config);
      if (record === 'unreadable') {
        // Two versions of the app in two pages would keep each other's records aside for ever.
        if (!isFirstRead) throw new Error('Another page has written a record that this one can’t read');
        await this.keptAside.add();
        this.state.keptAside = await this.keptAside.names();
      }
      this.state.takeIn(record);
      if (isFirstRead) this.open(record === 'absent');
    } catch (error) {
      this.mustRead = true;
      if (++this.failedReads === failuresWorthWaitingFor) this.stopWaiting();
      throw error;
    }
  }

  private open(isNew: boolean): void {
    this.isNew = isNew;
    this.stopWaiting();
    if (!this.config.takeInKeptAside || this.state.keptAside.length === 0) return;
    this.takeInKeptAside().catch((error) => {
      Log.error(error, 'Could not take in what was kept aside of [{name}], the next start tries again', this.name);
    });
  }

  private async takeInKeptAside(): Promise<void> {
    const records = await this.keptAside.read(this.state.keptAside);
    for (const [name, record] of records) this.state.takeInKeptAside(name, record);
    await this.flush();
    await this.keptAside.remove(records.keys());
  }

  private async write(): Promise<void> {
    try {
      await this.state.save((text) => this.config.storage.setItem(this.name, text));
    } catch (error) {
      if (!(error instanceof ChangedElsewhereError)) throw error;
      this.mustRead = true;
    }
  }

  private reportFailure(error: unknown): void {
    const { key, writeFailHandler } = this.config;
    if (writeFailHandler && !this.mustRead) writeFailHandler(error);
    else console.warn(`Storage fails on [${key}], it is tried again`, error);
  }
}
