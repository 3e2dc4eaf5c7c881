import { openSqliteStorage } from './openSqliteStorage';

export const plainStorage = openSqliteStorage('plain');
