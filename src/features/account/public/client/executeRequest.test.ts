/*
 * Checks `executeRequest` from both sides: bodies that must come through untouched, and
 * combinations of status and body that must each end in one kind of error.
 */
import { RequestError } from '@/app/gateway/RequestError';
import { executeRequest } from './executeRequest';
import { MijnVelunoError } from './MijnVelunoError';

// In the first row "Success" outweighs a locked login; in the third, attempts left mean nothing
// beside a valid login.
test.each([
  [{ ResultDescription: 'Success', Resultcode: 1, LoginStatus: 'Locked' }],
  [{ ActionResult: 'Succeeded' }],
  [{ ContractLoginStatus: 'Valid', LoginStatus: 'Valid', AttemptsLeft: '2' }],
  [[]],
  [null],
])('%j is an answer', async (body) => {
  expect(await executeRequest(Promise.resolve(body))).toBe(body);
});

// Several rows fix which rule wins: code 1012 beats the failed action, and status 403 beats the
// code in its body.
test.each([
  [200, { Resultcode: 0 }, 'unknown'],
  [200, { Resultcode: '1' }, 'unknown'],
  [200, { Resultcode: 403 }, 'notAuthorized'],
  [200, { Resultcode: 1012, ActionResult: 'Failed' }, 'accountNotFound'],
  [200, { ActionResult: 'Failed', Error: 'Opslaan adres van account niet gelukt' }, 'failedSavingAccount'],
  [200, { ActionResult: 'Failed', Error: 'opslaan account niet gelukt' }, 'unknown'],
  [200, { ContractLoginStatus: 'First', LoginStatus: 'Valid' }, 'firstLogin'],
  [401, { LoginStatus: 'Locked', AttemptsLeft: '0' }, 'login0AttemptsLeft'],
  [401, { LoginStatus: 'Locked', AttemptsLeft: 0 }, 'accountLocked'],
  [401, { LoginStatus: 'Invalid', AttemptsLeft: '3' }, 'unknown'],
  [403, { Resultcode: 1 }, 'notAuthorized'],
  [500, { ResultDescription: 'Success' }, 'noAnswer'],
  [429, { message: 'Too many requests' }, 'noAnswer'],
  [400, null, 'unknown'],
] as const)('status %i with %j is %s', async (status, body, kind) => {
  // Imitates the gateway: a status below 400 resolves with the body, a higher one rejects with a
  // `RequestError` that carries it.
  const request = status < 400 ? Promise.resolve(body) : Promise.reject(new RequestError('refused', status, body));
  await expect(executeRequest(request)).rejects.toBe(MijnVelunoError[kind]);
});
