import { cacheDirectory, deleteAsync, readDirectoryAsync } from 'expo-file-system/legacy';

/** Removes the downloads and viewed documents whose names begin so. Never fails. */
export async function removeCachedFiles(prefix: string): Promise<void> {
  try {
    const names = (await readDirectoryAsync(cacheDirectory!)).filter((name) => name.startsWith(prefix));
    const addresses = names.map((name) => `${cacheDirectory}${encodeURIComponent(name)}`);
    await Promise.all(addresses.map((address) => deleteAsync(address, { idempotent: true })));
  } catch (error) {
    console.warn('Could not remove cached files', error);
  }
}
