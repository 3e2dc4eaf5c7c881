import { uuidV4 } from '@/platform/random/uuidV4';
import type { PersistConfig } from './persistReducer';
import { readRecord } from './readRecord';
import { recordName, type StoredRecord } from './storedRecord';

/** Copies of a slice's record from when it couldn't be read, under its name with "#" and a random ending. */
export class KeptAsideRecords {
  private readonly prefix: string;

  constructor(private readonly config: PersistConfig) {
    this.prefix = `${recordName(config)}#`;
  }

  add(): Promise<void> {
    return this.config.storage.copyItem(recordName(this.config), this.prefix + uuidV4());
  }

  /** Those that this version of the app can read, by name. All or none, because two may be copies of one record. */
  async read(names: string[]): Promise<Map<string, StoredRecord>> {
    const readable = new Map<string, StoredRecord>();
    for (const name of names) {
      const record = await readRecord(name, this.config);
      if (typeof record === 'object') readable.set(name, record);
    }
    return readable;
  }

  async names(): Promise<string[]> {
    const names = await this.config.storage.getAllKeys();
    return names.filter((name) => name.startsWith(this.prefix));
  }

  async remove(names: Iterable<string>): Promise<void> {
    for (const name of names) await this.config.storage.removeItem(name);
  }
}
