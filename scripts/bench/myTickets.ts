import { DateTime } from 'luxon';
import { type Browser, chromium, type Page } from 'playwright-core';
import { barcodePicture } from '../../gateway/barcodePicture';
import { Payments } from '../../gateway/orders/Payments';
import { startTestGateway, type TestGateway } from '../../gateway/testGateway';
import { TicketLedger } from '../../gateway/tickets/TicketLedger';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { Traveller } from '../../journeys/harness/Traveller';
import { commitsDuring, listenToCommits } from '../countCommits';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const warmUpRounds = 2;
const rounds = 12;
const twoPollsMillis = 21_000;
const recordName = 'persist:@veluno-redux/barcode';

/** My Tickets after years of travel beside My Tickets in the first week, and what its polling costs. */
export async function measure() {
  const gateway = await startTestGateway({ webRoot: process.env.WEB_ROOT ?? webRoot });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const [few, many] = [await openShop(browser, gateway, 5), await openShop(browser, gateway, 200)];
    const millis: { few: number; many: number }[] = [];
    // By turns, so that whatever else the machine does slows both.
    while (millis.length < warmUpRounds + rounds)
      millis.push({ few: await openAndClose(few), many: await openAndClose(many) });
    const counted = millis.slice(warmUpRounds);

    await openMyTickets(many);
    await many.waitForTimeout(3000);
    const revision = await many.evaluate(revisionOf, recordName);
    const commits = await commitsDuring(many, twoPollsMillis);
    const writes = Number(revision !== (await many.evaluate(revisionOf, recordName)));
    return [
      {
        name: 'Opening My Tickets with 200 purchases, against 5',
        value: median(counted.map((one) => one.many / one.few)),
        unit: '×',
        limit: 1.5,
      },
      { name: 'Opening My Tickets with 200 purchases', value: median(counted.map((one) => one.many)), unit: 'ms' },
      { name: 'Drawn by two polls without news', value: commits.length, unit: 'commits', limit: 0 },
      { name: 'Written by two polls without news', value: writes, unit: 'records', limit: 0 },
    ];
  } finally {
    await browser.close();
    await gateway.close();
  }
}

async function openShop(browser: Browser, gateway: TestGateway, purchases: number): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'nl-NL' });
  await storeBeforehand(page, pastOnboarding);
  await listenToCommits(page);
  const traveller = new Traveller(page, gateway.url, String);
  // The first start makes the key of the encrypted storage.
  await traveller.open('tickets/travel');
  await traveller.sees('Uurticket');
  await page.waitForTimeout(1000);
  await page.goto(`${gateway.url}/web/site/elsewhere`);
  await page.evaluate(replaceEncrypted, [recordName, await recordOf(purchases, gateway)] as const);
  await traveller.open('tickets/travel');
  return page;
}

/** One purchase awaits its payment; the others were used, one a week. */
async function recordOf(count: number, gateway: TestGateway): Promise<string> {
  const product = {
    id: '2000',
    displayName: 'Uurticket',
    description: 'Uurticket',
    validity: 'PT1H',
    priceEuroCents: 330,
  };
  const barcode = `data:image/png;base64,${await barcodePicture('QR', 'VELUNO/2000/40210001/20260302T0815Z')}`;
  const used = Array.from({ length: count - 1 }, (_, week) => {
    const [id, date] = [
      `a${week}`,
      DateTime.now()
        .minus({ weeks: week + 1 })
        .toISO(),
    ];
    const _tickets = [{ id, serviceId: String(40_000_000 + week), barcode, validFrom: date }];
    return { id, purchaseDate: date, paymentStatus: 'successful', activationStatus: 'activated', _tickets };
  });
  const payment = gateway
    .resolve(Payments)
    .open([{ description: { nl: '', en: '' }, cents: 330 }], { successful: '', failed: '' });
  const { id } = gateway.resolve(TicketLedger).sell(product.id, payment.id);
  const purchases = [...used, { id, purchaseDate: DateTime.now().toISO(), paymentStatus: 'pending' }].map((one) => ({
    ...one,
    productId: product.id,
    product,
  }));
  return JSON.stringify({ products: [], purchases, _persist: { version: 3 } });
}

async function openAndClose(page: Page): Promise<number> {
  const millis = await openMyTickets(page);
  await page.goBack();
  await page.waitForTimeout(700);
  return millis;
}

/** From the press until the history is painted. */
function openMyTickets(page: Page): Promise<number> {
  return page.getByRole('button', { name: 'Mijn tickets' }).evaluate(async (button: HTMLElement) => {
    const start = performance.now();
    button.click();
    while (!document.querySelector('[data-testid="ticket_2000_a0"]')) await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
}

/** Runs in the page. The rows are those of src/platform/storage/encryptedStorage.web.ts. */
async function replaceEncrypted([name, text]: readonly [string, string]): Promise<void> {
  const database = await new Promise<IDBDatabase>((resolve) => {
    indexedDB.open('veluno').addEventListener('success', ({ target }) => resolve((target as IDBOpenDBRequest).result));
  });
  const key = await new Promise<CryptoKey>((resolve) => {
    const request = database.transaction('keys').objectStore('keys').getAll();
    request.onsuccess = () => resolve(request.result[0].value);
  });
  const nonce = crypto.getRandomValues(new Uint8Array(12));
  const bytes = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: nonce }, key, new TextEncoder().encode(text));
  const rows = database.transaction('encrypted', 'readwrite').objectStore('encrypted');
  rows.delete(IDBKeyRange.bound([name], [name, []]));
  rows.add({ name, revision: 'beforehand', value: { nonce, bytes } });
  await new Promise((resolve) => rows.transaction.addEventListener('complete', resolve));
}

/** Runs in the page. Each write gives a record another revision. */
function revisionOf(name: string): Promise<string> {
  return new Promise((resolve) => {
    indexedDB.open('veluno').onsuccess = ({ target }) => {
      const rows = (target as IDBOpenDBRequest).result.transaction('encrypted').objectStore('encrypted');
      const request = rows.index('name').get(name);
      request.onsuccess = () => resolve(request.result.revision);
    };
  });
}
