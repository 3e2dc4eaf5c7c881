import { Log } from '@/app/log/Log';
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
    const answer = await this.ask(name);
    clearTimeout(alarm);
    if (!answer) return 'unreadable';
    return answer.text ? this.parse(name, answer.text) : 'absent';
  }

  private async ask(name: string): Promise<{ text: string | null } | undefined> {
    for (const [index, pause] of pauses.entries()) {
      try {
        return { text: await this.config.storage.getItem(name) };
      } catch (error) {
        if (index + 1 === failuresWorthWaitingFor) {
          Log.error(error, 'Storage fails to give the record [{name}]', name);
          this.onDelay();
        }
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
  }

  private parse(name: string, text: string): Reading {
    try {
      return parseRecord(text, this.config);
    } catch (error) {
      Log.error(error, 'Could not read the stored record [{name}], it is left as it is', name);
      return 'unreadable';
    }
  }
}
