/** The text was sealed with a key that this device doesn't have: it came with a backup, or the keychain was emptied. */
export class LostKeyError extends Error {
  override name = 'LostKeyError';

  constructor() {
    super('Sealed with another key');
  }
}
