const tables = ['plain', 'encrypted', 'keys'] as const;

export type TableName = (typeof tables)[number];

let opening: Promise<IDBDatabase> | undefined;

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
    request.onupgradeneeded = () => createTables(request.result);
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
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
