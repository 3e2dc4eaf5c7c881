const tables = ['plain', 'encrypted', 'keys'] as const;

export type TableName = (typeof tables)[number];

let opening: Promise<IDBDatabase> | undefined;
/** Kept if there turns out to be no database yet; there only until the browser has said so, or opened it. */
let foundAbsent: Promise<undefined> | undefined;

/** Gives nothing at a first visit, which needn't wait for new tables to reach the disk to know that they are empty. */
export function beginReading(table: TableName): Promise<IDBTransaction | undefined> {
  const transaction = beginTransaction(table, 'readonly');
  return foundAbsent ? Promise.race([transaction, foundAbsent]) : transaction;
}

export async function beginTransaction(table: TableName, mode: IDBTransactionMode): Promise<IDBTransaction> {
  const begin = async () => (await openDatabase()).transaction(table, mode, { durability: 'strict' });
  try {
    return await begin();
  } catch {
    // Browsers drop the connection of a page that was long in the background.
    opening = undefined;
    return begin();
  }
}

function openDatabase(): Promise<IDBDatabase> {
  opening ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('veluno', 1);
    foundAbsent = new Promise((tell) => {
      request.onupgradeneeded = ({ oldVersion }) => {
        foundAbsent = undefined;
        createTables(request.result);
        if (oldVersion === 0) tell(undefined);
      };
    });
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
      foundAbsent = undefined;
      const database = request.result;
      // A newer version of the app waits for this before it changes the tables.
      database.onversionchange = () => database.close();
      resolve(database);
    };
  });
  return opening;
}

function createTables(database: IDBDatabase): void {
  for (const table of tables) {
    const rows = database.createObjectStore(table, { keyPath: ['name', 'revision'] });
    rows.createIndex('name', 'name', { unique: true });
  }
}
