import type * as Phone from './saveDocument';

/** The browser reads the file after the click, and doesn't tell when it is done. */
const keptMillis = 60_000;

/** An ordinary download, which the browser announces itself. */
export const saveDocument: typeof Phone.saveDocument = async (file, { fileName }) => {
  const link = document.createElement('a');
  link.href = file.path;
  link.download = fileName;
  link.click();
  setTimeout(file.remove, keptMillis);
  return { isNotified: false };
};
