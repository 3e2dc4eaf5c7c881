import type { PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { openPdf } from './openPdf.web';
import { PdfPage } from './PdfPage.web';
import type { PdfViewProps } from './PdfView';
import { useZoom } from './useZoom.web';

export function PdfView({ url, loadingIndicator, onError }: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>();
  const viewer = useRef<HTMLDivElement>(null);
  const zoom = useZoom(viewer);

  const reportError = useEffectEvent(onError);
  useEffect(() => {
    let isShown = true;
    openPdf(url).then(
      (opened) => isShown && setPages(opened),
      (error) => isShown && reportError(error),
    );
    return () => {
      isShown = false;
    };
  }, [url]);

  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls and enlarges the document
    <div ref={viewer} tabIndex={0} role="document" style={styles.viewer}>
      {pages ? (
        <div style={{ width: `${zoom * 100}%` }}>
          {pages.map((page) => (
            <PdfPage key={page.pageNumber} page={page} zoom={zoom} viewer={viewer} />
          ))}
        </div>
      ) : (
        <div style={styles.loading}>{loadingIndicator}</div>
      )}
    </div>
  );
}

const styles = {
  viewer: { flex: 1, minHeight: 0, overflow: 'auto', touchAction: 'pan-x pan-y', overscrollBehavior: 'contain' },
  loading: { display: 'grid', placeItems: 'center', height: '100%' },
} satisfies Record<string, CSSProperties>;
