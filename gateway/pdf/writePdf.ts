import { buffer } from 'node:stream/consumers';
import PDFDocument from 'pdfkit';

export interface PdfTable {
  /** Widths are in points, of 495 in all; columns without one share the rest. */
  columns: { heading: string; width?: number; align?: 'left' | 'right' }[];
  rows: string[][];
  /** A last row, in bold. */
  total?: string[];
}

/** A paragraph, a heading, a table, or a drawing made with pdfkit itself. */
type PdfBlock = string | { heading: string } | PdfTable | ((document: PDFKit.PDFDocument) => void);

const colors = { brand: '#0863b5', text: '#172b4d', rule: '#d5dee8' };

/** An A4 document in the operator's style, over as many pages as it needs. Its font knows Western letters and "€". */
export function writePdf(title: string, blocks: PdfBlock[]): Promise<Buffer> {
  const document = new PDFDocument({ size: 'A4', margin: 50, info: { Title: title, Author: 'Veluno' } });
  document.font('Helvetica-Bold').fontSize(24).fillColor(colors.brand).text('veluno').moveDown(0.5);
  document.fontSize(18).fillColor(colors.text).text(title).moveDown(0.5);

  for (const block of blocks) {
    document.font('Helvetica').fontSize(10).fillColor(colors.text);
    if (typeof block === 'function') block(document);
    else if (typeof block === 'string') document.text(block, { lineGap: 2 });
    else if ('heading' in block) document.font('Helvetica-Bold').fontSize(13).text(block.heading);
    else writeTable(document, block);
    document.fontSize(10).moveDown();
  }

  document.end();
  return buffer(document);
}

const cellPadding = 4;

/** Not pdfkit's own table, which cuts a cell short where a space and the next letter are set closer together. */
function writeTable(document: PDFKit.PDFDocument, { columns, rows, total }: PdfTable): void {
  const { left, right } = document.page.margins;
  const end = document.page.width - right;
  const rest = columns.reduce((room, { width = 0 }) => room - width, end - left);
  const sharedWidth = rest / columns.filter(({ width }) => !width).length;
  const places = columns.map(({ width = sharedWidth, align }) => ({ width: width - 2 * cellPadding, align }));

  function writeRow(cells: string[], font: string) {
    document.font(font);
    const heights = cells.map((text, column) => document.heightOfString(text, places[column]));
    const height = Math.max(...heights) + 2 * cellPadding;
    if (document.y + height > document.page.maxY()) document.addPage().fillColor(colors.text);

    const top = document.y;
    let x = left;
    for (const [column, place] of places.entries()) {
      document.text(cells[column] ?? '', x + cellPadding, top + cellPadding + 1, place);
      x += place.width + 2 * cellPadding;
    }
    const bottom = top + height;
    document.moveTo(left, bottom).lineTo(end, bottom).lineWidth(0.5).stroke(colors.rule);
    Object.assign(document, { x: left, y: bottom });
  }

  const headings = columns.map(({ heading }) => heading);
  writeRow(headings, 'Helvetica-Bold');
  for (const row of rows) writeRow(row, 'Helvetica');
  if (total) writeRow(total, 'Helvetica-Bold');
}
