import { IndexedDbTable } from './IndexedDbTable';
import type { KeyValueStorage } from './KeyValueStorage';

const texts = new IndexedDbTable<string>('plain');

export const plainStorage: KeyValueStorage = {
  getItem: (key) => texts.get(key),
  setItem: (key, value) => texts.put(key, value),
  removeItem: (key) => texts.remove(key),
  copyItem: (key, copyKey) => texts.copy(key, copyKey),
  getAllKeys: () => texts.names(),
  clear: () => texts.clear(),
  watch: (listener) => texts.watch(listener),
};
