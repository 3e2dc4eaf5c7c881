import type { FastifyRequest } from 'fastify';
import { DateTime } from 'luxon';
import type {
  DebtDto,
  MissedCkiCkoDto,
  PaymentLookup,
  TransactionTravelDetailsDto,
  TravelHistoryDto,
  TripDto,
} from '@/features/bank-card/public/back-office/emvDtos';
import type { Office } from '../office';
import { pageLanguage } from '../web/sendPage';
import { historyQuestion, pageNumber, paymentLookup } from './bankCardSchemas';
import { type BankCard, bankCards, findCard } from './bankCards';
import { CardTrips, totalFareOf } from './CardTrips';
import { writeHistoryPdf } from './historyPdf';

interface HistoryQuestion {
  xBots: string[];
  fromDate: string;
  toDate: string;
}

const tripsPerPage = 20;
/** For so long a missed check-in or check-out is brought to the traveller's notice. */
const noticeDays = 14;

/** The app shows these to the traveller word for word. */
const refusals = {
  unknownPayment: {
    nl: 'We vinden geen betaling met deze code en dit bedrag. Controleer ze allebei.',
    en: 'We cannot find a payment with this code and this amount. Please check both.',
  },
  blocked: {
    nl: 'Deze betaalpas kan niet gekoppeld worden. Neem contact op met de klantenservice.',
    en: 'This payment card cannot be linked. Please contact customer support.',
  },
  unknownCard: { nl: 'Deze betaalpas is onbekend.', en: 'This payment card is unknown.' },
};

export const bankCardOffice: Office = (routes, { clock, resolve }) => {
  const trips = resolve(CardTrips);

  function historyOf(request: FastifyRequest, { xBots, fromDate, toDate }: HistoryQuestion): TripDto[] {
    const [from, until] = [DateTime.fromISO(fromDate), DateTime.fromISO(toDate)];
    return xBots.flatMap((xBot) => trips.between(cardOf(request, xBot), from, until));
  }

  routes.post<{ Body: PaymentLookup }>(
    '/emv/register/getTravelDetailsForTransaction',
    { schema: { body: paymentLookup } },
    async (request): Promise<TransactionTravelDetailsDto> => {
      const { srfId, transactionAmountInCents } = request.body;
      const card = Object.values<BankCard>(bankCards).find(
        ({ referenceCode, amountInCents }) => referenceCode === srfId && amountInCents === transactionAmountInCents,
      );
      if (!card) throw refusal(request, 404, 'unknownPayment');
      if (card.isBlocked) throw refusal(request, 403, 'blocked');
      return { xBot: card.xBot, trips: trips.latest(card, card.outings[0]!) };
    },
  );

  routes.post<{ Params: { page: number }; Body: HistoryQuestion }>(
    '/emv/travelHistory/:page',
    { schema: { params: pageNumber, body: historyQuestion } },
    async (request): Promise<TravelHistoryDto> => {
      const { page } = request.params;
      const rest = historyOf(request, request.body).slice(page * tripsPerPage);
      return { trips: rest.slice(0, tripsPerPage), nextPage: rest.length > tripsPerPage ? page + 1 : null };
    },
  );

  routes.get<{ Querystring: HistoryQuestion }>(
    '/emv/travelHistory/export/pdf',
    { schema: { querystring: historyQuestion } },
    async (request, reply) => {
      const pdf = await writeHistoryPdf(historyOf(request, request.query), request.query, pageLanguage(request));
      return reply.type('application/pdf').send(pdf);
    },
  );

  routes.get<{ Params: { xBot: string } }>('/emv/debt/:xBot', async (request): Promise<DebtDto> => {
    const card = cardOf(request, request.params.xBot);
    const unpaid = card.outings.flatMap((outing) => (outing.mishap === 'unpaid' ? trips.latest(card, outing) : []));
    const relatedTrips = unpaid.map((trip) => ({ debtInCents: trip.fareInCents, trip }));
    return { debtInCents: totalFareOf(unpaid), relatedTrips };
  });

  routes.get<{ Params: { xBot: string } }>(
    '/emv/travelHistory/missedCheckInOut/:xBot',
    async (request): Promise<MissedCkiCkoDto> => {
      const now = clock.now();
      const recent = trips.between(cardOf(request, request.params.xBot), now.minus({ days: noticeDays }), now);
      return { trips: recent.filter(({ departure, arrival }) => !departure || !arrival) };
    },
  );
};

function cardOf(request: FastifyRequest, xBot: string): BankCard {
  const card = findCard(xBot);
  if (!card) throw refusal(request, 404, 'unknownCard');
  return card;
}

function refusal(request: FastifyRequest, statusCode: number, reason: keyof typeof refusals): Error {
  return Object.assign(new Error(refusals[reason][pageLanguage(request)]), { statusCode });
}
