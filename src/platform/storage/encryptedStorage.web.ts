import { ChangedElsewhereError } from './ChangedElsewhereError';
import { IndexedDbTable } from './IndexedDbTable';
import { insecurePageCipher } from './insecurePageCipher';
import type { KeyValueStorage } from './KeyValueStorage';
import { LostKeyError } from './LostKeyError';

interface SealedText {
  nonce: Uint8Array<ArrayBuffer>;
  bytes: ArrayBuffer;
}

const cipher = (crypto.subtle as SubtleCrypto | undefined) ?? insecurePageCipher;

const texts = new IndexedDbTable<SealedText>('encrypted');
const keys = new IndexedDbTable<CryptoKey>('keys');

export const encryptedStorage: KeyValueStorage = {
  async getItem(key) {
    const sealed = await texts.get(key);
    return sealed && unseal(sealed);
  },
  async setItem(key, value) {
    protectFromEviction();
    await texts.put(key, await seal(value));
  },
  removeItem: (key) => texts.remove(key),
  copyItem: (key, copyKey) => texts.copy(key, copyKey),
  getAllKeys: () => texts.names(),
  clear: () => texts.clear(),
  watch: (listener) => texts.watch(listener),
};

async function seal(text: string): Promise<SealedText> {
  const nonce = crypto.getRandomValues(new Uint8Array(12));
  const algorithm = { name: 'AES-GCM', iv: nonce };
  return { nonce, bytes: await cipher.encrypt(algorithm, await storageKey(), new TextEncoder().encode(text)) };
}

async function unseal({ nonce, bytes }: SealedText): Promise<string> {
  const text = await cipher.decrypt({ name: 'AES-GCM', iv: nonce }, await storageKey(), bytes).catch(() => {
    throw new LostKeyError();
  });
  return new TextDecoder().decode(text);
}

let pendingKey: Promise<CryptoKey> | undefined;

/** The browser keeps the key and lets nobody read it, this page included. */
function storageKey(): Promise<CryptoKey> {
  pendingKey ??= readOrMakeKey().catch((error) => {
    pendingKey = undefined;
    throw error;
  });
  return pendingKey;
}

async function readOrMakeKey(): Promise<CryptoKey> {
  const stored = await keys.get('storageKey');
  if (stored) return stored;

  const key = await cipher.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  try {
    await keys.put('storageKey', key);
    return key;
  } catch (error) {
    // Two pages opened for the first time together: the key of the faster one holds.
    if (error instanceof ChangedElsewhereError) return readOrMakeKey();
    throw error;
  }
}

let isProtectionAsked = false;

/** Tickets exist nowhere else, so a browser that runs out of disk should clear other pages first. */
function protectFromEviction(): void {
  if (isProtectionAsked) return;
  isProtectionAsked = true;
  navigator.storage?.persist().catch(() => undefined);
}
