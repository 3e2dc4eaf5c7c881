import { uuidV4 } from '@/platform/random/uuidV4';
import { ChangedElsewhereError } from './ChangedElsewhereError';
import { beginReading, beginTransaction, type TableName } from './indexedDb';

interface Row<Value> {
  name: string;
  /** Another one after each write, so that a page knows whether the row is still the one it saw. */
  revision: string;
  value: Value;
}

/** One table of the browser's database, which all open pages of the app share. */
export class IndexedDbTable<Value> {
  private readonly seenRevisions = new Map<string, string>();
  private readonly otherPages: BroadcastChannel;
  private reading?: Promise<IDBTransaction | undefined>;

  constructor(private readonly table: TableName) {
    this.otherPages = new BroadcastChannel(`veluno ${table}`);
  }

  /** Tells the name of each row that another page changes. */
  watch(listener: (name: string) => void): void {
    this.otherPages.addEventListener('message', ({ data }) => listener(data));
  }

  async get(name: string): Promise<Value | null> {
    // What is asked in the same moment, as at the start of the app, is read together.
    this.reading ??= beginReading(this.table).finally(() => {
      this.reading = undefined;
    });
    const transaction = await this.reading;
    const row = transaction && (await this.findRow(transaction, name));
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
        rows.transaction.commit();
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

  /** Copies the row that this page last read, unless another page has replaced it since. */
  async copy(name: string, copyName: string): Promise<void> {
    await this.change((rows) => {
      const request = rows.get([name, this.seenRevisions.get(name) ?? '']);
      request.onsuccess = () => request.result && rows.add({ ...request.result, name: copyName });
    });
  }

  async names(): Promise<string[]> {
    const transaction = await beginReading(this.table);
    const keys = transaction ? await resultOf(transaction.objectStore(this.table).getAllKeys()) : [];
    return (keys as [name: string, revision: string][]).map(([name]) => name);
  }

  async clear(): Promise<void> {
    await this.change((rows) => rows.clear());
    for (const name of this.seenRevisions.keys()) this.otherPages.postMessage(name);
    this.seenRevisions.clear();
  }

  private findRow(transaction: IDBTransaction, name: string): Promise<Row<Value> | undefined> {
    return resultOf(transaction.objectStore(this.table).index('name').get(name));
  }

  private async change(ask: (rows: IDBObjectStore) => void): Promise<void> {
    const transaction = await beginTransaction(this.table, 'readwrite');
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
      ask(transaction.objectStore(this.table));
    });
  }
}

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
