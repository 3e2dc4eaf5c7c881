import { Directory, File, Paths } from 'expo-file-system';
import { fileUrlPrefix } from './fileUrlPrefix';

/** Moves a picked photo to where it stays. Resolves to the text to store, from which the others here find it again. */
export async function keepPhoto(address: string, directoryName: string, name: string): Promise<string> {
  const directory = new Directory(Paths.document, directoryName);
  if (!directory.exists) directory.create();
  const fileName = `${name}${/\.[^./]*$/.exec(address)?.[0] ?? ''}`;
  await new File(address).move(new File(directory, fileName));
  return `${fileUrlPrefix}${directoryName}/${fileName}`;
}

/** What a picture view loads. */
export function keptPhotoAddress(kept: string): string {
  return fileOf(kept).uri;
}

export async function removeKeptPhoto(kept: string): Promise<void> {
  fileOf(kept).delete();
}

function fileOf(kept: string): File {
  return new File(Paths.document, kept.slice(fileUrlPrefix.length));
}
