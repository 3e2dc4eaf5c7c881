import { cacheDirectory, createDownloadResumable, deleteAsync, readAsStringAsync } from 'expo-file-system/legacy';

export interface DownloadSettings {
  fileName: string;
  timeoutMillis?: number;
}

export interface DownloadedFile {
  status: number;
  /** As the server names it, if it does. */
  mimeType?: string;
  /** Where the file lies: a path on a phone, an address within the page in a browser. */
  path: string;
  text(): Promise<string>;
  remove(): Promise<void>;
}

export async function download(
  url: string,
  settings: DownloadSettings,
  headers: Record<string, string>,
): Promise<DownloadedFile> {
  const path = `${cacheDirectory}${encodeURIComponent(settings.fileName)}`;
  const task = createDownloadResumable(url, path, { headers: { ...headers, 'Cache-Control': 'no-store' } });
  const timer = settings.timeoutMillis && setTimeout(() => task.cancelAsync(), settings.timeoutMillis);
  try {
    const result = await task.downloadAsync();
    if (!result) throw new Error('Download timed out');
    return {
      status: result.status,
      mimeType: result.mimeType ?? undefined,
      path: result.uri,
      text: () => readAsStringAsync(result.uri),
      remove: () => deleteAsync(result.uri, { idempotent: true }),
    };
  } finally {
    if (timer) clearTimeout(timer);
  }
}
