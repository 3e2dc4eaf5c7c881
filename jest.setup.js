// Ends a wait that hangs, not one that a busy machine slows down. The whole library would slow the start of every test.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 40_000 });

// The facilities of a phone that tests run without, each in its smallest working form.

jest.mock('@/platform/server-origin/serverOrigin', () => ({ serverOrigin: () => 'http://app.test' }));

// Does real AES-GCM with Node's crypto, so a test that stores something sealed can also read it
// back.
jest.mock('expo-crypto', () => {
  const { createCipheriv, createDecipheriv, randomBytes, randomUUID } = require('node:crypto');
  const toKey = (bytes) => ({ bytes, encoded: async (encoding) => bytes.toString(encoding) });
  return {
    randomUUID: () => randomUUID(),
    AESEncryptionKey: {
      generate: async () => toKey(randomBytes(32)),
      import: async (text, encoding) => toKey(Buffer.from(text, encoding)),
    },
    AESSealedData: {
      // Keeps the first two parts, nonce and sealed text, in the order in which aesDecryptAsync
      // takes them apart.
      fromParts: (...parts) => parts.slice(0, 2).map((part) => Buffer.from(part, 'base64')),
    },
    aesEncryptAsync: async (text, key) => {
      const nonce = randomBytes(12);
      const cipher = createCipheriv('aes-256-gcm', key.bytes, nonce);
      // Nonce, ciphertext and tag in one row: a text of 5 bytes gives 12 + 5 + 16 = 33 bytes.
      const sealed = Buffer.concat([nonce, cipher.update(text), cipher.final(), cipher.getAuthTag()]);
      return { combined: async (encoding) => sealed.toString(encoding) };
    },
    aesDecryptAsync: async ([nonce, sealed], key) => {
      // The last 16 bytes are the tag. It must be set before final, which throws if key, nonce or
      // content doesn't match it.
      const decipher = createDecipheriv('aes-256-gcm', key.bytes, nonce).setAuthTag(sealed.subarray(-16));
      return Buffer.concat([decipher.update(sealed.subarray(0, -16)), decipher.final()]);
    },
  };
});

// The direct and the async functions share one map, so what one writes the other reads. A missing
// item is null, not undefined.
jest.mock('expo-secure-store', () => {
  const items = new Map();
  return {
    getItem: (name) => items.get(name) ?? null,
    setItem: (name, value) => items.set(name, value),
    getItemAsync: async (name) => items.get(name) ?? null,
    setItemAsync: async (name, value) => void items.set(name, value),
    deleteItemAsync: async (name) => void items.delete(name),
  };
});

jest.mock('@bugsnag/react-native', () => ({ isStarted: () => false }));

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// Databases outlive the objects that open them: a second SQLiteStorage of the same name finds the
// items of the first, while another name starts empty.
jest.mock('expo-sqlite/kv-store', () => {
  const databases = new Map();
  return {
    SQLiteStorage: class {
      constructor(name) {
        if (!databases.has(name)) databases.set(name, new Map());
        this.items = databases.get(name);
      }
      getItem = async (key) => this.items.get(key) ?? null;
      setItem = async (key, value) => void this.items.set(key, value);
      removeItem = async (key) => void this.items.delete(key);
      getAllKeys = async () => [...this.items.keys()];
      clear = async () => this.items.clear();
    },
  };
});

// Map and shapes become plain views, so their children still render. __esModule makes the default
// import resolve to View itself.
jest.mock('react-native-maps', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, Marker: View, Circle: View, Polyline: View };
});
