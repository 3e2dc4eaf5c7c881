import { uuidV4 } from '@/platform/random/uuidV4';
import { ChangedElsewhereError } from './ChangedElsewhereError';

interface Row<Value> {
  name: string;
  /** Another one after each write, so that a page knows whether the row is still the one it saw. */
  revision: string;
  value: Value;
}

type TableName = 'plain' | 'encrypted' | 'keys';

/** One table of the browser's database, which all open pages of the app share. */
export class IndexedDbTable<Value> {
  private readonly seenRevisions = new Map<string, string>();
  private readonly otherPages: BroadcastChannel;
  private opened?: IDBObjectStore;

  constructor(private readonly table: TableName) {
    this.otherPages = new BroadcastChannel(`veluno ${table}`);
  }

  /** Tells the name of each row that another page changes. */
  watch(listener: (name: string) => void): void {
    this.otherPages.addEventListener('message', ({ data }) => listener(data));
  }

  async get(name: string): Promise<Value | null> {
    const request = this.openForReading(await openDatabase())
      .index('name')
      .get(name);
    const row = await new Promise<Row<Value> | undefined>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
    if (row) this.seenRevisions.set(name, row.revision);
    else this.seenRevisions.delete(name);
    return row?.value ?? null;
  }

  /**
   * Replaces the row only if it is the one that this page last read or wrote: any other one stays, and as a name has
   * one row the new one is refused. Asked in one go like this, the write is done even if the page closes right now.
   */
  async put(name: string, value: Value): Promise<void> {
    const revision = uuidV4();
    const seen = this.seenRevisions.get(name);
    try {
      await this.change((rows) => {
        if (seen) rows.delete([name, seen]);
        rows.add({ name, revision, value } satisfies Row<Value>);
      });
    } catch (error) {
      throw (error as DOMException | null)?.name === 'ConstraintError' ? new ChangedElsewhereError(name) : error;
    }
    this.seenRevisions.set(name, revision);
    this.otherPages.postMessage(name);
  }

  async remove(name: string): Promise<void> {
    await this.change((rows) => rows.delete(IDBKeyRange.bound([name], [name, []])));
    this.seenRevisions.delete(name);
    this.otherPages.postMessage(name);
  }

  async clear(): Promise<void> {
    await this.change((rows) => rows.clear());
    for (const name of this.seenRevisions.keys()) this.otherPages.postMessage(name);
    this.seenRevisions.clear();
  }

  /** What is asked in the same moment, as at the start of the app, is read together. */
  private openForReading(database: IDBDatabase): IDBObjectStore {
    if (!this.opened) {
      this.opened = database.transaction(this.table).objectStore(this.table);
      queueMicrotask(() => {
        this.opened = undefined;
      });
    }
    return this.opened;
  }

  private async change(ask: (rows: IDBObjectStore) => void): Promise<void> {
    const database = await openDatabase();
    const transaction = database.transaction(this.table, 'readwrite', { durability: 'strict' });
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
      ask(transaction.objectStore(this.table));
      transaction.commit();
    });
  }
}

let opening: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  opening ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('veluno', 1);
    request.onupgradeneeded = () => createTables(request.result);
    request.onerror = () => reject(request.error);
    request.onsuccess = () => resolve(forgetWhenClosed(request.result));
  }).catch((error) => {
    opening = undefined;
    throw error;
  });
  return opening;
}

function createTables(database: IDBDatabase): void {
  for (const table of ['plain', 'encrypted', 'keys'] satisfies TableName[]) {
    const rows = database.createObjectStore(table, { keyPath: ['name', 'revision'] });
    rows.createIndex('name', 'name', { unique: true });
  }
}

/** The browser may close it at any time, and a newer version of the app asks for it. */
function forgetWhenClosed(database: IDBDatabase): IDBDatabase {
  const forget = () => {
    opening = undefined;
  };
  database.onclose = forget;
  database.onversionchange = () => {
    database.close();
    forget();
  };
  return database;
}
