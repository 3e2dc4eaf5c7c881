import { type SerializedError, unwrapResult as unwrapStandard } from '@reduxjs/toolkit';

interface ResultAction {
  payload?: unknown;
  error?: SerializedError;
}

type FulfilledPayload<Result extends ResultAction> = Extract<Result, { error?: undefined }>['payload'];

/** The payload of a dispatched thunk, or throws what it was rejected with. */
export function unwrapResult<Result extends ResultAction>(result: Result): FulfilledPayload<Result> {
  if (result.error?.message === 'Rejected') throw result.payload;
  return unwrapStandard(result as Parameters<typeof unwrapStandard>[0]) as FulfilledPayload<Result>;
}
