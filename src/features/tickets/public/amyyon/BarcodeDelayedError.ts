/** The ticket is activated and its time runs, but its barcode could not be fetched. */
export class BarcodeDelayedError extends Error {
  override name = 'BarcodeDelayedError';

  constructor(cause: unknown) {
    super('The ticket is activated, but its barcode has not arrived', { cause });
  }
}
