import { Log } from '@/app/log/Log';
import { LostKeyError } from '@/platform/storage/LostKeyError';
import type { PersistConfig } from './persistReducer';
import { parseRecord, type StoredRecord } from './storedRecord';

/** "unreadable" is a fact about the record. When storage itself fails this rejects, and asking again may help. */
export async function readRecord(name: string, config: PersistConfig): Promise<StoredRecord | 'absent' | 'unreadable'> {
  let text: string | null | undefined;
  try {
    text = await config.storage.getItem(name);
    return text ? parseRecord(text, config) : 'absent';
  } catch (error) {
    if (text === undefined && !(error instanceof LostKeyError)) throw error;
    Log.error(error, 'Could not read the stored record [{name}], it is kept as it is', name);
    return 'unreadable';
  }
}
