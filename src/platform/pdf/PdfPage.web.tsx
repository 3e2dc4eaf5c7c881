import type { PDFPageProxy } from 'pdfjs-dist';
import { type CSSProperties, type RefObject, useEffect, useRef, useState } from 'react';

interface PdfPageProps {
  page: PDFPageProxy;
  zoom: number;
  viewer: RefObject<HTMLElement | null>;
}

const settleMillis = 150;

/**
 * The whole page is drawn once, as wide as the viewer. Enlarged, it is blown up with the part in sight drawn
 * over it in full sharpness: a canvas of the whole page at 25 times its size is more than a browser can hold.
 */
export function PdfPage({ page, zoom, viewer }: PdfPageProps) {
  const whole = useRef<HTMLCanvasElement>(null);
  const detail = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');

  useEffect(() => {
    draw(page, viewer.current!.clientWidth, { x: 0, y: 0 }).then((drawing) => show(drawing, whole.current));
    page.getTextContent().then(({ items }) => setText(items.map((item) => ('str' in item ? item.str : '')).join(' ')));
  }, [page, viewer]);

  useEffect(() => {
    const canvas = detail.current!;
    canvas.hidden = true;
    if (zoom === 1) return;

    let timer: ReturnType<typeof setTimeout> | undefined;
    const drawDetail = async () => {
      const drawnFor = timer;
      const inSight = partInSight(whole.current!, viewer.current!);
      if (!inSight) return;
      const { x, y, width, height } = inSight;
      const drawing = await draw(page, viewer.current!.clientWidth * zoom, inSight);
      // Another part has come in sight meanwhile, or the page is as small as at first.
      if (timer !== drawnFor) return;
      show(drawing, canvas);
      Object.assign(canvas.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` });
      canvas.hidden = false;
    };
    const drawWhenSettled = () => {
      clearTimeout(timer);
      timer = setTimeout(drawDetail, settleMillis);
    };

    drawWhenSettled();
    const element = viewer.current!;
    element.addEventListener('scroll', drawWhenSettled);
    return () => {
      clearTimeout(timer);
      timer = undefined;
      element.removeEventListener('scroll', drawWhenSettled);
    };
  }, [page, zoom, viewer]);

  return (
    <div style={styles.page}>
      <canvas ref={whole} role="img" aria-label={text} style={styles.whole} />
      <canvas ref={detail} style={styles.detail} />
    </div>
  );
}

interface Part {
  x: number;
  y: number;
  width?: number;
  height?: number;
}

/** Draws a part of the page, or all of it, as it looks when the page is `pageWidth` wide. */
async function draw(page: PDFPageProxy, pageWidth: number, part: Part): Promise<HTMLCanvasElement> {
  const density = window.devicePixelRatio;
  const scale = (pageWidth / page.getViewport({ scale: 1 }).width) * density;
  const viewport = page.getViewport({ scale, offsetX: -part.x * density, offsetY: -part.y * density });

  const drawing = document.createElement('canvas');
  drawing.width = part.width ? part.width * density : viewport.width;
  drawing.height = part.height ? part.height * density : viewport.height;
  await page.render({ canvas: drawing, viewport }).promise;
  return drawing;
}

/** Drawings are made aside, so that the old one stays until the new one is ready. */
function show(drawing: HTMLCanvasElement, canvas: HTMLCanvasElement | null): void {
  if (!canvas) return;
  canvas.width = drawing.width;
  canvas.height = drawing.height;
  canvas.getContext('2d')!.drawImage(drawing, 0, 0);
}

function partInSight(page: HTMLElement, viewer: HTMLElement) {
  const pageBox = page.getBoundingClientRect();
  const viewerBox = viewer.getBoundingClientRect();
  const left = Math.max(pageBox.left, viewerBox.left);
  const top = Math.max(pageBox.top, viewerBox.top);
  const width = Math.min(pageBox.right, viewerBox.right) - left;
  const height = Math.min(pageBox.bottom, viewerBox.bottom) - top;
  if (width <= 0 || height <= 0) return undefined;
  return { x: left - pageBox.left, y: top - pageBox.top, width, height };
}

const styles = {
  page: { position: 'relative', marginBottom: 8 },
  whole: { display: 'block', width: '100%', backgroundColor: 'white' },
  detail: { position: 'absolute' },
} satisfies Record<string, CSSProperties>;
