import { Log } from '@/app/log/Log';
import { LogLevel } from '@/app/log/LogLevel';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { DecoratedEncryptedStorage } from './DecoratedEncryptedStorage';

let lines: string[] = [];
Log.registerSink({ Log: ({ logLevel, message }) => lines.push(`${LogLevel[logLevel]}: ${message}`) });

beforeEach(() => {
  lines = [];
  jest.useFakeTimers();
});

test('every call leaves its trace, and no value does', async () => {
  const storage = new DecoratedEncryptedStorage({
    ...encryptedStorage,
    getItem: () => new Promise((resolve) => setTimeout(resolve, 20, null)),
    setItem: () => undefined,
    removeItem: () => new Promise((_, reject) => setTimeout(reject, 30, new Error('Keychain is busy'))),
  });

  await storage.setItem('tickets', 'secret');
  const reading = storage.getItem('tickets');
  await jest.advanceTimersByTimeAsync(20);
  expect(await reading).toBeNull();
  const removing = expect(storage.removeItem('tickets')).rejects.toThrow('Keychain is busy');
  await jest.advanceTimersByTimeAsync(30);
  await removing;

  expect(lines).toEqual([
    'Debug: EncryptedStorage setItem for [tickets] about to be called',
    'Debug: EncryptedStorage setItem for [tickets] returned a plain result',
    'Debug: EncryptedStorage getItem for [tickets] about to be called',
    'Debug: EncryptedStorage getItem for [tickets] returned a Promise',
    'Information: EncryptedStorage getItem for [tickets] retrieved a falsy result',
    'Debug: EncryptedStorage getItem for [tickets] Promise was resolved after 20ms',
    'Debug: EncryptedStorage removeItem for [tickets] about to be called',
    'Debug: EncryptedStorage removeItem for [tickets] returned a Promise',
    'Error: EncryptedStorage encountered a problem with removeItem for key [tickets] after 30ms',
  ]);
});
