import { Log } from '@/app/log/Log';
import type { ListTransform } from '@/app/store/persistence/persistReducer';

/** The transform of the list of products or purchases. It logs the entry that fails; the log masks its barcodes. */
export function loggedTransform<Entry, Stored>(
  noun: 'product' | 'purchase',
  serialize: (entry: Entry) => Stored,
  hydrate: (stored: Stored) => Entry,
): ListTransform<Entry, Stored> {
  const logged =
    <From, To>(verb: string, convert: (from: From) => To) =>
    (from: From) => {
      try {
        return convert(from);
      } catch (error) {
        Log.error(error, `Encountered an error trying to ${verb} ${noun}: {${noun}}`, from);
        throw error;
      }
    };
  return { key: `${noun}s`, store: logged('serialize', serialize), restore: logged('hydrate', hydrate) };
}
