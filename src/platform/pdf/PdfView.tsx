import type { ReactElement } from 'react';
import Pdf from 'react-native-pdf';
import { largestZoom } from './largestZoom';

export interface PdfViewProps {
  /** A web address, or "data:application/pdf;base64," followed by the whole document. */
  url: string;
  /** Under which name the phone keeps the downloaded document. */
  fileName: string;
  loadingIndicator: ReactElement;
  onError: (error: unknown) => void;
}

export function PdfView({ url, fileName, loadingIndicator, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: url, cache: true, cacheFileName: cacheNameOf(fileName) }}
      trustAllCerts={false}
      maxScale={largestZoom}
      renderActivityIndicator={() => loadingIndicator}
      onError={onError}
      style={{ flex: 1 }}
    />
  );
}

/** Without a percent sign: on iOS the library writes the file under the name as it is, and looks for it decoded. */
function cacheNameOf(fileName: string): string {
  return encodeURIComponent(fileName).replaceAll('%', '_');
}
