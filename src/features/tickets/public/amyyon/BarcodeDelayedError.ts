const name = 'BarcodeDelayedError';

/** The back office has activated the ticket and its time runs, but its barcode could not be fetched yet. */
export class BarcodeDelayedError extends Error {
  override name = name;

  constructor(cause: unknown) {
    super('The ticket is activated, but its barcode has not arrived', { cause });
  }
}

/** Also for the plain record that a thunk rejects with. */
export function isBarcodeDelayed(error: unknown): boolean {
  return (error as Partial<Error> | undefined)?.name === name;
}
