import { DateTime } from 'luxon';
import { Log } from '@/app/log/Log';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';

type Answer<T> = T | Promise<T>;

interface Storage {
  getItem(key: string): Answer<string | null>;
  setItem(key: string, value: string): Answer<void>;
  removeItem(key: string): Answer<void>;
  copyItem(key: string, copyKey: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
  watch?(listener: (key: string) => void): void;
}

/** For how many milliseconds the app waits for the tickets before it opens without them. */
export const decoratedEncryptedStorageTimeout = 15_000;

/** The encrypted storage, with a trace of every call in the log. Names are logged, values never. */
export class DecoratedEncryptedStorage {
  constructor(private readonly storage: Storage = encryptedStorage) {}

  getItem(key: string): Promise<string | null> {
    return this.trace('getItem', key, () => this.storage.getItem(key));
  }

  setItem(key: string, value: string): Promise<void> {
    return this.trace('setItem', key, () => this.storage.setItem(key, value));
  }

  removeItem(key: string): Promise<void> {
    return this.trace('removeItem', key, () => this.storage.removeItem(key));
  }

  copyItem(key: string, copyKey: string): Promise<void> {
    return this.trace('copyItem', key, () => this.storage.copyItem(key, copyKey));
  }

  getAllKeys(): Promise<string[]> {
    return this.storage.getAllKeys();
  }

  watch(listener: (key: string) => void): void {
    this.storage.watch?.(listener);
  }

  private async trace<T>(
    operation: 'getItem' | 'setItem' | 'removeItem' | 'copyItem',
    key: string,
    call: () => Answer<T>,
  ): Promise<T> {
    const start = DateTime.now().toMillis();
    const timeTaken = () => DateTime.now().toMillis() - start;
    try {
      Log.debug(`EncryptedStorage ${operation} for [{key}] about to be called`, key);
      const answer = call();
      const isPromise = answer instanceof Promise;
      Log.debug(`EncryptedStorage ${operation} for [{key}] returned a ${isPromise ? 'Promise' : 'plain result'}`, key);

      const result = await answer;
      if (operation === 'getItem' && !result) {
        Log.info('EncryptedStorage getItem for [{key}] retrieved a falsy result', key);
      }
      if (isPromise) {
        Log.debug(
          `EncryptedStorage ${operation} for [{key}] Promise was resolved after {timeTaken}ms`,
          key,
          timeTaken(),
        );
      }
      return result;
    } catch (error) {
      const template = `EncryptedStorage encountered a problem with ${operation} for key [{key}] after {timeTaken}ms`;
      Log.error(error, template, key, timeTaken());
      throw error;
    }
  }
}
