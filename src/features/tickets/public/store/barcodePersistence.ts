import { addMissingEntries } from '@/app/store/persistence/addMissingEntries';
import {
  DecoratedEncryptedStorage,
  decoratedEncryptedStorageTimeout,
} from '@/app/store/persistence/DecoratedEncryptedStorage';
import type { ListTransform, PersistConfig } from '@/app/store/persistence/persistReducer';
import { writeFailHandler } from '@/app/store/persistence/writeFailHandler';
import type { Activation } from '../records/activation';
import { BarcodeStoreMigrator_1_to_2 } from './BarcodeStoreMigrator_1_to_2';
import { productsTransform } from './storedProduct';
import { purchasesTransform } from './storedPurchase';

/** Whoever closes the app during an activation misses its answer. */
const activationsTransform: ListTransform<Activation, Activation> = {
  key: 'activations',
  store: (activation) => activation,
  restore: ({ id, state }) => ({ id, state: state === 'asked' ? 'unanswered' : state }),
};

/** The only list of the traveller's tickets that there is: the back office answers by id, and knows no traveller. */
export const barcodePersistence: PersistConfig = {
  key: '@veluno-redux/barcode',
  storage: new DecoratedEncryptedStorage(),
  timeout: decoratedEncryptedStorageTimeout,
  writeFailHandler,
  version: 3,
  transforms: [purchasesTransform, productsTransform, activationsTransform],
  // Version 3 needs no step here: a purchase without a date gets one as it is restored.
  migrations: {
    1: (stored: object) => ({ ...stored, products: [], tickets: [] }),
    2: BarcodeStoreMigrator_1_to_2.migrate,
  },
  takeInKeptAside: addMissingEntries,
};
