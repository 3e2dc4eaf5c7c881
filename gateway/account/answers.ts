import { ActionResult, type ErrorDescription, type ResultCode } from '@/features/account/public/client/resultCodes';

// The back office says how a call went in the body, mostly with status 200.

export const success = { Resultcode: 0, ResultDescription: 'Success' };

export const notAuthorized = { Resultcode: 403, ResultDescription: 'Not authorized' };

export function refusal(Resultcode: ResultCode, ResultDescription: string) {
  return { Resultcode, ResultDescription };
}

export function failedAction(description: ErrorDescription) {
  return { ActionResult: ActionResult.failed, Error: description };
}
