/** The text in storage is another one than this page of the app last read or wrote. Read it, then write again. */
export class ChangedElsewhereError extends Error {
  override name = 'ChangedElsewhereError';

  constructor(key: string) {
    super(`Another page has changed [${key}]`);
  }
}
