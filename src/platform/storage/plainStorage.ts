import { SQLiteStorage } from 'expo-sqlite/kv-store';
import type { KeyValueStorage } from './KeyValueStorage';

export const plainStorage: KeyValueStorage = new SQLiteStorage('plain');
