import { listOf, moment, record, shortText } from '../schema';

export const paymentLookup = record({
  srfId: { type: 'string', pattern: '^NLOV[A-Z0-9]{14}$' },
  transactionAmountInCents: { type: 'integer', minimum: 1 },
});

export const historyQuestion = record({ xBots: listOf(shortText), fromDate: moment, toDate: moment });

export const pageNumber = record({ page: { type: 'integer', minimum: 0 } });
