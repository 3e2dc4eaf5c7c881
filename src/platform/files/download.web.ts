import type * as Phone from './download';

export const download: typeof Phone.download = async (url, settings, headers) => {
  const { timeoutMillis } = settings;
  const response = await fetch(url, {
    headers,
    cache: 'no-store',
    signal: timeoutMillis ? AbortSignal.timeout(timeoutMillis) : undefined,
  });
  const content = await response.blob();
  const path = URL.createObjectURL(content);
  return {
    status: response.status,
    mimeType: content.type,
    path,
    text: () => content.text(),
    remove: async () => URL.revokeObjectURL(path),
  };
};
