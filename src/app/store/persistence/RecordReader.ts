import { delay } from '@/app/formatting/waiting';
import { Log } from '@/app/log/Log';
import { LostKeyError } from '@/platform/storage/LostKeyError';
import type { PersistConfig } from './persistReducer';
import { parseRecord, type StoredState } from './storedRecord';

export type Reading = StoredState | 'absent' | 'unreadable';

const defaultTimeout = 5000;

/** Pauses before storage that fails is asked again, in milliseconds. */
const pauses = [100, 400, 2_000, 10_000, 60_000, 600_000];
const failuresWorthWaitingFor = 3;

/** Reads records, and doesn't take a failure of the storage for the answer. */
export class RecordReader {
  constructor(
    private readonly config: PersistConfig,
    /** Called when an answer takes longer than a traveller should wait. */
    private readonly onDelay: () => void,
  ) {}

  async read(name: string): Promise<Reading> {
    const alarm = setTimeout(this.onDelay, this.config.timeout ?? defaultTimeout);
    try {
      const text = await this.ask(name);
      return text ? parseRecord(text, this.config) : 'absent';
    } catch (error) {
      Log.error(error, 'Could not read the stored record [{name}], it is left as it is', name);
      return 'unreadable';
    } finally {
      clearTimeout(alarm);
    }
  }

  private async ask(name: string): Promise<string | null> {
    for (let failures = 1; ; failures++) {
      try {
        return await this.config.storage.getItem(name);
      } catch (error) {
        const pause = pauses[failures - 1];
        if (error instanceof LostKeyError || !pause) throw error;
        if (failures === failuresWorthWaitingFor) this.onDelay();
        await delay(pause);
      }
    }
  }
}
