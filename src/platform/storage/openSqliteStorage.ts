import { SQLiteStorage } from 'expo-sqlite/kv-store';
import type { KeyValueStorage } from './KeyValueStorage';

export function openSqliteStorage(databaseName: string): KeyValueStorage {
  const texts = new SQLiteStorage(databaseName);
  return {
    getItem: (key) => texts.getItem(key),
    setItem: (key, value) => texts.setItem(key, value),
    removeItem: (key) => texts.removeItem(key),
    async copyItem(key, copyKey) {
      const text = await texts.getItem(key);
      if (text !== null) await texts.setItem(copyKey, text);
    },
    getAllKeys: () => texts.getAllKeys(),
    clear: () => texts.clear(),
  };
}
