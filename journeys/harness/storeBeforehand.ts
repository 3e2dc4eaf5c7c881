import type { BrowserContext, Page } from '@playwright/test';

/** Records as the app keeps them in plain storage, by the name of their slice. */
export type StoredRecords = Record<string, { _persist: { version: number }; [member: string]: unknown }>;

export const pastOnboarding: StoredRecords = { onboarding: { hasOnboarded: true, _persist: { version: 2 } } };

/** Makes it seem that the app has been used in this browser before. What the app stores later is left alone. */
export async function storeBeforehand(browser: BrowserContext | Page, records: StoredRecords): Promise<void> {
  const rows = Object.entries(records).map(([slice, record]) => ({
    name: `persist:@veluno-redux/${slice}`,
    revision: 'beforehand',
    value: JSON.stringify(record),
  }));
  await browser.addInitScript(createDatabase, rows);
}

/** Runs in the page, before the app. The tables are those of src/platform/storage/indexedDb.ts. */
function createDatabase(rows: object[]): void {
  if (window.origin === 'null') return;
  const request = indexedDB.open('veluno', 1);
  request.addEventListener('upgradeneeded', () => {
    for (const name of ['plain', 'encrypted', 'keys']) {
      const table = request.result.createObjectStore(name, { keyPath: ['name', 'revision'] });
      table.createIndex('name', 'name', { unique: true });
      if (name === 'plain') for (const row of rows) table.add(row);
    }
  });
  request.addEventListener('success', () => request.result.close());
}
