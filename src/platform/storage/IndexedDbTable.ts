import { uuidV4 } from '@/platform/random/uuidV4';
import { ChangedElsewhereError } from './ChangedElsewhereError';

interface Row<Value> {
  key: string;
  /** Another one after each write, so that a page knows whether the row is still the one it saw. */
  revision: string;
  value: Value;
}

type TableName = 'plain' | 'encrypted' | 'keys';

/** One table of the browser's database, shared by all open pages of the app. */
export class IndexedDbTable<Value> {
  private readonly seenRevisions = new Map<string, string>();

  constructor(private readonly name: TableName) {}

  async get(key: string): Promise<Value | null> {
    const database = await openDatabase();
    const request = database.transaction(this.name).objectStore(this.name).get(key);
    const row = await new Promise<Row<Value> | undefined>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
    if (row) this.seenRevisions.set(key, row.revision);
    else this.seenRevisions.delete(key);
    return row?.value ?? null;
  }

  /** Replaces the row only if it is the one that this page last read or wrote. */
  async put(key: string, value: Value): Promise<void> {
    const revision = uuidV4();
    const seen = this.seenRevisions.get(key);
    await this.change((rows, refuse) => {
      const current = seen ? rows.index('revision').getKey([key, seen]) : rows.getKey(key);
      current.onsuccess = () => {
        const isAsSeen = (current.result !== undefined) === (seen !== undefined);
        if (!isAsSeen) return refuse(new ChangedElsewhereError(key));
        rows.put({ key, revision, value } satisfies Row<Value>);
        // A page that closes now no longer stops the write.
        rows.transaction.commit();
      };
    });
    this.seenRevisions.set(key, revision);
  }

  async remove(key: string): Promise<void> {
    await this.change((rows) => rows.delete(key));
    this.seenRevisions.delete(key);
  }

  async clear(): Promise<void> {
    await this.change((rows) => rows.clear());
    this.seenRevisions.clear();
  }

  private async change(work: (rows: IDBObjectStore, refuse: (reason: Error) => void) => void): Promise<void> {
    const database = await openDatabase();
    const transaction = database.transaction(this.name, 'readwrite', { durability: 'strict' });
    let reason: Error | undefined;
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(reason ?? transaction.error);
      work(transaction.objectStore(this.name), (refusal) => {
        reason = refusal;
        transaction.abort();
      });
    });
  }
}

let opening: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  opening ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('veluno', 1);
    request.onupgradeneeded = () => createTables(request.result);
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
      const database = request.result;
      database.onclose = forget;
      // Another page brings a newer version of the database.
      database.onversionchange = () => {
        database.close();
        forget();
      };
      resolve(database);
    };
  });
  opening.catch(forget);
  return opening;
}

function forget(): void {
  opening = undefined;
}

function createTables(database: IDBDatabase): void {
  for (const name of ['plain', 'encrypted', 'keys'] satisfies TableName[]) {
    database.createObjectStore(name, { keyPath: 'key' }).createIndex('revision', ['key', 'revision']);
  }
}
