/**
 * Turns the code of a failed invoice document into a shared error value, to be compared with
 * `===`. "EEXIST" gives `alreadyExists`, "FAILED" gives `failed`, and another code or none at all
 * gives `unknown`.
 */
enum InvoicePDFErrorCode {
  alreadyExists = 'EEXIST',
  failed = 'FAILED',
}

/** Each kind is one value, as with `MijnVelunoError`. */
export class InvoicePDFError extends Error {
  override name = 'InvoicePDFError';

  static readonly unknown = new InvoicePDFError('unknown');
  static readonly failed = new InvoicePDFError('failed');
  static readonly alreadyExists = new InvoicePDFError('alreadyExists');

  static fromCode(code: unknown): InvoicePDFError {
    if (code === InvoicePDFErrorCode.alreadyExists) return InvoicePDFError.alreadyExists;
    return code === InvoicePDFErrorCode.failed ? InvoicePDFError.failed : InvoicePDFError.unknown;
  }
}
