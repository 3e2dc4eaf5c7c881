import { Log } from '@/app/log/Log';
import type { Persistor } from '@/app/store/persistence/Persistor';
import { restartApp } from '@/platform/restart/restartApp';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { plainStorage } from '@/platform/storage/plainStorage';

/** Where the tickets lay before they were encrypted. */
const plainTicketRecord = 'persist:@veluno-redux/barcode';

export function destroyAllLocalData(persistor: Persistor): Promise<void> {
  return restartAfter(async () => {
    // The state goes first: a slice that changed before the restart would write all that it holds back.
    await persistor.clearAll();
    await plainStorage.clear();
    await encryptedStorage.clear();
  });
}

export function clearTickets(persistor: Persistor): Promise<void> {
  return restartAfter(async () => {
    await plainStorage.removeItem(plainTicketRecord);
    await persistor.clear('barcodes');
    await persistor.flush();
  });
}

async function restartAfter(clear: () => Promise<void>): Promise<void> {
  try {
    await clear();
    await restartApp();
  } catch (error) {
    Log.error(error, 'Could not clear the stored data');
  }
}
