import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

// Left to itself, the reader would fetch its engine from another host.
const { buffer } = new Uint8Array(readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')));
prepareZXingModule({ overrides: { wasmBinary: buffer } });

/** What an inspector's reader finds on the screen, as "QRCode some text". It shares nothing with what drew it. */
export async function readBarcode(page: Page): Promise<string | undefined> {
  const [found] = await readBarcodes(new Uint8Array(await page.screenshot()), { maxNumberOfSymbols: 1 });
  return found && `${found.format} ${found.text}`;
}
