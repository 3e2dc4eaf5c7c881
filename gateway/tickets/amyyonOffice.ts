import { barcodePicture } from '../barcodePicture';
import type { Office } from '../office';
import { answerRefusals, type Refusal } from '../Refusal';
import { oneOf, record, shortText } from '../schema';
import { ActionCodes } from './ActionCodes';
import { products, writeProduct } from './products';
import { TicketLedger } from './TicketLedger';

interface OfTicket {
  TicketId: string;
}

const ofTicket = record({ TicketId: shortText });
const ofActionCode = record({
  Actioncode: shortText,
  Order: oneOf('True', 'False'),
  StartDate: { type: 'string', format: 'date' },
});

const writeRefusal = ({ code, message }: Refusal) => ({ Resultcode: code, ResultDescription: message });

/** The back office of the operator's barcode tickets. */
export const amyyonOffice: Office = (routes, context) => {
  const ledger = context.resolve(TicketLedger);
  const actionCodes = context.resolve(ActionCodes);
  answerRefusals(routes, writeRefusal);

  routes.get('/products', async () => ({ Products: products.map(writeProduct) }));

  routes.get<{ Querystring: OfTicket }>(
    '/tickets/amyapi.GetTicketInfo',
    { schema: { querystring: ofTicket } },
    async ({ query }) => ledger.infoOf(query.TicketId),
  );

  routes.post<{ Body: OfTicket }>(
    '/tickets/amyapi.ActivateTicket',
    { schema: { body: ofTicket } },
    async ({ body }) => {
      const refusal = ledger.activate(body.TicketId);
      return refusal ? writeRefusal(refusal) : { Resultcode: 0, ResultDescription: 'Ticket is activated' };
    },
  );

  routes.get<{ Querystring: OfTicket }>(
    '/tickets/amyapi.GetBarcode',
    { schema: { querystring: ofTicket } },
    async ({ query }) => ({ BarcodeBase64: await barcodePicture('QR', ledger.barcodeTextOf(query.TicketId)) }),
  );

  routes.get<{ Querystring: { Actioncode: string; Order: string } }>(
    '/tickets/amyapi.ValidateActionCode',
    { schema: { querystring: ofActionCode } },
    async ({ query: { Actioncode, Order } }) => {
      const offer = Order === 'True' ? actionCodes.reserve(Actioncode) : actionCodes.validate(Actioncode);
      return { ActionCodeDiscountAmount: offer.discountCents / 100, ProductId: offer.productId };
    },
  );
};
