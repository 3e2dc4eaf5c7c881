import { gcm } from '@noble/ciphers/aes.js';

interface Algorithm {
  iv: Uint8Array;
}

/**
 * Does what `crypto.subtle` does on secure pages, for a development server that a phone opens over plain http. The key
 * lies open in the browser's storage there.
 */
export const insecurePageCipher = {
  generateKey: async () => crypto.getRandomValues(new Uint8Array(32)),
  encrypt: async ({ iv }: Algorithm, key: Uint8Array, text: Uint8Array) => gcm(key, iv).encrypt(text).slice().buffer,
  decrypt: async ({ iv }: Algorithm, key: Uint8Array, sealed: ArrayBuffer) =>
    gcm(key, iv).decrypt(new Uint8Array(sealed)),
} as unknown as Pick<SubtleCrypto, 'generateKey' | 'encrypt' | 'decrypt'>;
