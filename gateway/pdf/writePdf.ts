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
export type PdfBlock = string | { heading: string } | PdfTable | ((document: PDFKit.PDFDocument) => void);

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

function writeTable(document: PDFKit.PDFDocument, { columns, rows, total }: PdfTable): void {
  const inBold = (cells: string[]) => cells.map((text) => ({ text, font: { src: 'Helvetica-Bold' } }));
  document.table({
    defaultStyle: { border: [0, 0, 0.5, 0], borderColor: colors.rule, padding: 4, textColor: colors.text },
    columnStyles: columns.map(({ width = '*', align = 'left' }) => ({ width, align: { x: align } })),
    data: [inBold(columns.map(({ heading }) => heading)), ...rows, ...(total ? [inBold(total)] : [])],
  });
}
