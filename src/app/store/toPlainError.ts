/** A failure as plain data, with every fact that its error carried. */
export interface PlainError {
  name: string;
  message: string;
  status?: number;
  resultCode?: number;
  resultDescription?: string;
  body?: unknown;
  [fact: string]: unknown;
}

/** What a thunk rejects with: `rejectWithValue(toPlainError(error))`. */
export function toPlainError(error: unknown): PlainError {
  if (typeof error !== 'object' || error === null) return { name: 'Error', message: String(error) };
  const { name = 'Error', message = '' } = error as Partial<Error>;
  return { ...error, name, message };
}
