/** Texts of up to 10 MB and more by name. Each is written whole or not at all, and on the disk once the promise is kept. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  /** Fails with `ChangedElsewhereError` rather than replace a text that another page of the app has written meanwhile. */
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** Copies the text as it lies in storage, so also one that can't be unsealed. */
  copyItem(key: string, copyKey: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
  clear(): Promise<void>;
  /** Tells the name of each text that another page of the app changes. On a phone there is no other page. */
  watch?(listener: (key: string) => void): void;
}
