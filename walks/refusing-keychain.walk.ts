import { AESEncryptionKey, aesEncryptAsync } from 'expo-crypto';
import { setItemAsync } from 'expo-secure-store';
import { SQLiteStorage } from 'expo-sqlite/kv-store';
import { walk } from './harness/walk';

walk('a phone whose keychain refuses at the start still shows the ticket', async ({ app, clock, allowComplaint }) => {
  const date = clock.now().toISO();
  const ticket = { id: 'a1', serviceId: '40000001', barcode: 'data:image/png;base64,iVBORw0KGgo=', validFrom: date };
  await storeEncrypted('persist:@veluno-redux/barcode', {
    products: [],
    purchases: [
      {
        id: 'a1',
        purchaseDate: date,
        productId: '2000',
        product: { id: '2000', displayName: 'Uurticket', description: '', validity: 'PT1H', priceEuroCents: 330 },
        paymentStatus: 'successful',
        activationStatus: 'activated',
        _tickets: [ticket],
      },
    ],
    _persist: { version: 3 },
  });
  const refuse = () => {
    throw new Error('The keychain refuses');
  };
  const keychain = jest.requireMock('expo-secure-store');
  jest.spyOn(keychain, 'getItem').mockImplementation(refuse);
  jest.spyOn(keychain, 'setItem').mockImplementation(refuse);
  jest.spyOn(keychain, 'getItemAsync').mockImplementationOnce(refuse);
  allowComplaint(/The keychain refuses/);
  // The gateway has never sold this ticket.
  allowComplaint(/TicketId is invalid/);

  await app.open('velunoapp://tickets/mine');
  await app.sees('Toon barcode');
});

/** As an earlier run of the app has left it. */
async function storeEncrypted(name: string, record: object): Promise<void> {
  const key = await AESEncryptionKey.generate();
  await setItemAsync('storageKey', await key.encoded('base64'));
  const sealed = await aesEncryptAsync(new TextEncoder().encode(JSON.stringify(record)), key);
  await new SQLiteStorage('encrypted').setItem(name, await sealed.combined('base64'));
}
