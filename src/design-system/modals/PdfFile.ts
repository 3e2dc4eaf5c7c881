export interface PdfFile {
  /** A web address, or "data:application/pdf;base64," followed by the whole document. */
  url: string;
  /** The name under which the phone keeps the document. */
  filename: string;
  /** A title for people. */
  description?: string;
}
