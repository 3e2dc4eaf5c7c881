import { createSlice } from '@reduxjs/toolkit';
import { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { persistReducer } from '@/app/store/persistence/persistReducer';
import { StoreComposition } from '@/app/store/StoreComposition';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { plainStorage } from '@/platform/storage/plainStorage';

const names = Array.from({ length: 26 }, (_, i) => `slice${i}`);
const bytesEach = 5_000_000 / names.length;
/** As many as the app encrypts. */
const encrypted = names.slice(0, 7);

interface Entry {
  id: string;
  name: string;
  position: { latitude: number; longitude: number };
  lines: string[];
}

declare global {
  interface Window {
    fill(): Promise<void>;
    /** Both tell how many milliseconds they took. */
    restore(): Promise<number>;
    readAndParse(): Promise<number>;
  }
}

window.fill = async () => {
  const entry = (i: number): Entry => ({
    id: `stop-${i}`,
    name: `Halte ${i}`,
    position: { latitude: 51.9 + i / 1e5, longitude: 4.4 + i / 1e5 },
    lines: ['4', '21', `N${i}`],
  });
  const length = Math.round(bytesEach / JSON.stringify(entry(1000)).length);
  const text = JSON.stringify({ entries: Array.from({ length }, (_, i) => entry(i)), _persist: { version: 1 } });
  for (const name of names) await plainStorage.setItem(`persist:${name}`, text);
  for (const name of encrypted) await encryptedStorage.setItem(`persist:${name}`, text);
};

window.restore = async () => {
  const slices = names.map((name) => {
    const slice = createSlice({ name, initialState: { entries: [] as Entry[] }, reducers: {} });
    const persistence = {
      key: name,
      storage: encrypted.includes(name) ? encryptedStorage : plainStorage,
      version: 1,
      migrations: {},
    };
    return [name, () => ({ reducer: persistReducer(persistence, slice.reducer) })];
  });
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition(Object.fromEntries(slices)));

  const start = performance.now();
  await injector.resolve(Persistor).ready;
  const millis = performance.now() - start;

  const state = Object.values(injector.resolve(initializeStore).getState()) as { entries: Entry[] }[];
  if (state.some(({ entries }) => entries.length === 0)) throw new Error('Not everything is restored');
  return millis;
};

window.readAndParse = async () => {
  const start = performance.now();
  const opening = indexedDB.open('veluno');
  await new Promise((resolve) => {
    opening.onsuccess = resolve;
  });
  const rows = opening.result.transaction('plain').objectStore('plain').index('name');
  await Promise.all(
    names.map((name) => {
      const request = rows.get(`persist:${name}`);
      return new Promise((resolve) => {
        request.onsuccess = () => resolve(JSON.parse(request.result.value));
      });
    }),
  );
  return performance.now() - start;
};
