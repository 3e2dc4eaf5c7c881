/*
 * Hashes passwords with scrypt and a salt, and other texts with plain SHA-256.
 */
import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export interface PasswordHash {
  salt: string;
  hash: string;
}

export function hashPassword(password: string, salt = randomBytes(16).toString('hex')): PasswordHash {
  return { salt, hash: scryptSync(password, salt, 32).toString('hex') };
}

/**
 * The stored salt must be used again. timingSafeEqual throws on unequal lengths, so hash must be
 * 64 hex digits, as hashPassword makes it.
 */
export function isPassword(password: string, { salt, hash }: PasswordHash): boolean {
  return timingSafeEqual(Buffer.from(hashPassword(password, salt).hash), Buffer.from(hash));
}

export function sha256(text: string): string {
  return createHash('sha256').update(text).digest('hex');
}
