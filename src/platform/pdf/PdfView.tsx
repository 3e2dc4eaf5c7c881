import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { ReactElement } from 'react';
import Pdf from 'react-native-pdf';
import { largestZoom } from './largestZoom';

export interface PdfViewProps {
  /** A web address, or "data:application/pdf;base64," followed by the whole document. */
  url: string;
  /** With what the phone's name for the downloaded document begins. */
  fileName: string;
  /** Takes no document that was downloaded before: it may be damaged. */
  isLoadedAnew: boolean;
  loadingIndicator: ReactElement;
  onError: (error: unknown) => void;
}

export function PdfView({ url, fileName, isLoadedAnew, loadingIndicator, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: url, cache: !isLoadedAnew, cacheFileName: cacheNameOf(fileName, url) }}
      trustAllCerts={false}
      maxScale={largestZoom}
      renderActivityIndicator={() => loadingIndicator}
      onError={onError}
      style={{ flex: 1 }}
    />
  );
}

/**
 * The library never asks again for a name that it has, so another address needs another name. The file's name comes
 * first: by its beginning, documents are found and removed.
 */
function cacheNameOf(fileName: string, url: string): string {
  const address = url.startsWith('data:') ? '' : `_${bytesToHex(sha256(utf8ToBytes(url)))}`;
  const name = fileName.replace(/(\.pdf)?$/, `${address}.pdf`);
  // Without a percent sign: on iOS the file is written under the name as it is, and looked for decoded.
  return encodeURIComponent(name).replaceAll('%', '_');
}
