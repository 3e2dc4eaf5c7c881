/** The error itself or the first of its causes that is of this kind. */
export function findCause<Kind extends Error>(
  error: unknown,
  kind: abstract new (...parts: never[]) => Kind,
): Kind | undefined {
  if (error instanceof kind) return error;
  return error instanceof Error && error.cause ? findCause(error.cause, kind) : undefined;
}
