import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStorage } from './KeyValueStorage';
import { LostKeyError } from './LostKeyError';
import { openSqliteStorage } from './openSqliteStorage';

/** The keychain holds 2 KB an item: it keeps the key, and a database the sealed texts. */
const sealedTexts = openSqliteStorage('encrypted');

export const encryptedStorage: KeyValueStorage = {
  ...sealedTexts,
  async getItem(key) {
    const sealed = await sealedTexts.getItem(key);
    return sealed === null ? null : unseal(sealed);
  },
  async setItem(key, value) {
    await sealedTexts.setItem(key, await seal(value));
  },
};

async function seal(text: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await storageKey());
  return sealed.combined('base64');
}

/** Android takes base64 only in parts. The first, 12 random bytes, are 16 letters. */
async function unseal(sealed: string): Promise<string> {
  const data = AESSealedData.fromParts(sealed.slice(0, 16), sealed.slice(16), 16);
  const text = await aesDecryptAsync(data, await storageKey()).catch(() => {
    throw new LostKeyError();
  });
  return new TextDecoder().decode(text);
}

let pendingKey: Promise<AESEncryptionKey> | undefined;

/** A keychain that fails is asked again: a second key would make every stored text unreadable. */
function storageKey(): Promise<AESEncryptionKey> {
  pendingKey ??= readOrMakeKey().catch((error) => {
    pendingKey = undefined;
    throw error;
  });
  return pendingKey;
}

async function readOrMakeKey(): Promise<AESEncryptionKey> {
  // Push messages wake the app while the phone is locked.
  const options = { keychainAccessible: AFTER_FIRST_UNLOCK };
  const stored = await getItemAsync('storageKey', options);
  if (stored) return AESEncryptionKey.import(stored, 'base64');

  const key = await AESEncryptionKey.generate();
  await setItemAsync('storageKey', await key.encoded('base64'), options);
  return key;
}
