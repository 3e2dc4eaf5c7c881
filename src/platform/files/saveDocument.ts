import { copyAsync, deleteAsync, documentDirectory } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { operatingSystem } from '../operating-system/operatingSystem';
import type { DownloadedFile } from './download';

interface DocumentLabel {
  fileName: string;
  description: string;
  mimeType: string;
}

/**
 * Hands a downloaded file over to the person, in place of an earlier one of that name: Android puts it with the
 * downloads and says so in a notification, iOS offers it in the share sheet.
 */
export async function saveDocument(file: DownloadedFile, label: DocumentLabel): Promise<{ isNotified: boolean }> {
  const isAndroid = operatingSystem() === 'android';
  try {
    await (isAndroid ? addToDownloads(file, label) : offerToShare(file, label));
  } finally {
    await file.remove();
  }
  return { isNotified: isAndroid };
}

/** The download manager doesn't fetch the file itself: it would keep the address and the token in its list. */
async function addToDownloads(file: DownloadedFile, { fileName, description, mimeType }: DocumentLabel): Promise<void> {
  const { fs, android } = ReactNativeBlobUtil;
  async function copyTo(folder: string): Promise<string> {
    await fs.cp(decodeURIComponent(file.path.replace('file://', '')), `${folder}/${fileName}`);
    return `${folder}/${fileName}`;
  }
  // Before Android 11 the public folder takes a permission, and the app's own one doesn't.
  const path = await copyTo(fs.dirs.LegacyDownloadDir).catch(() => copyTo(fs.dirs.DownloadDir));
  await android.addCompleteDownload({ title: fileName, description, mime: mimeType, path, showNotification: true });
}

async function offerToShare(file: DownloadedFile, { fileName, description, mimeType }: DocumentLabel): Promise<void> {
  const offered = `${documentDirectory}${encodeURIComponent(fileName)}`;
  await deleteAsync(offered, { idempotent: true });
  try {
    await copyAsync({ from: file.path, to: offered });
    await shareAsync(offered, { mimeType, dialogTitle: description });
  } finally {
    // It tells where somebody was, and what stays in this folder goes into the phone's backups.
    await deleteAsync(offered, { idempotent: true });
  }
}
