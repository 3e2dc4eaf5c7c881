interface Facts {
  name?: unknown;
  status?: unknown;
  cause?: unknown;
}

/** Whether this holds for the failure or for one of its causes. Thunks fail with plain records, so no class is asked. */
export function someCause(failure: unknown, holds: (facts: Facts) => boolean): boolean {
  if (typeof failure !== 'object' || failure === null) return false;
  return holds(failure) || someCause((failure as Facts).cause, holds);
}
