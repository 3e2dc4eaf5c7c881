import 'expo'; // Lets the browser load a part of the app's script when it is needed.
import type { PDFPageProxy } from 'pdfjs-dist';

/** Loads a document with its reader, which stays out of the app's own script until a document is shown. */
export async function openPdf(url: string): Promise<PDFPageProxy[]> {
  // Loaded as part of the page, the worker's script runs there: documents are small, and no worker file is needed.
  await import('pdfjs-dist/legacy/build/pdf.worker.mjs');
  const { getDocument } = await import('pdfjs-dist/legacy/build/pdf.mjs');

  const document = await getDocument(url).promise;
  return Promise.all(Array.from({ length: document.numPages }, (_, index) => document.getPage(index + 1)));
}
