export function isError(value: unknown): value is Error {
  return value instanceof Error || /Error|DOMException/.test(Object.prototype.toString.call(value));
}

/** Anything can be thrown, and thunks reject with plain records. */
export function toError(thrown: unknown): Error {
  if (isError(thrown)) return thrown;
  if (typeof thrown !== 'object' || thrown === null) return new Error(String(thrown));
  const { name, message, stack } = thrown as Partial<Record<keyof Error, unknown>>;
  const error = new Error(typeof message === 'string' && message ? message : JSON.stringify(thrown));
  if (typeof name === 'string') error.name = name;
  if (typeof stack === 'string') error.stack = stack;
  return error;
}
