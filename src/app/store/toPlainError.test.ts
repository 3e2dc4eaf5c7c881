import { RequestError } from '@/app/gateway/RequestError';
import { toPlainError } from './toPlainError';

class TicketError extends RequestError {
  override name = 'TicketError';
  resultCode = 1089;
}

test.each([
  [
    new TicketError('Code used', 409, null),
    { name: 'TicketError', message: 'Code used', status: 409, body: null, resultCode: 1089 },
  ],
  [new TypeError('Failed to fetch'), { name: 'TypeError', message: 'Failed to fetch' }],
  [
    { errorType: 'NetworkError', message: 'Network Error' },
    { name: 'Error', errorType: 'NetworkError', message: 'Network Error' },
  ],
  ['offline', { name: 'Error', message: 'offline' }],
  [undefined, { name: 'Error', message: 'undefined' }],
])('%s keeps its facts as plain data', (error, facts) => {
  const plain = toPlainError(error);
  expect(plain).toEqual(facts);
  expect(Object.getPrototypeOf(plain)).toBe(Object.prototype);
});
