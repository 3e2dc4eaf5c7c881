import { toAmount } from '../money';
import { Refusal } from '../Refusal';

interface TicketProduct {
  id: string;
  category: string;
  description: { nl: string; en: string };
  cents: number;
  hours: number;
  /** For a group ticket: how many travel on it. */
  members?: number;
}

const dayTicket = (id: string, days: number, cents: number): TicketProduct => ({
  id,
  category: 'Barcodes',
  description:
    days === 1 ? { nl: 'Dagticket', en: 'Day ticket' } : { nl: `${days}-dagenticket`, en: `${days}-day ticket` },
  cents,
  hours: 24 * days,
});

export const products: TicketProduct[] = [
  { id: '2000', category: 'Barcodes', description: { nl: 'Uurticket', en: 'Hour ticket' }, cents: 330, hours: 1 },
  dayTicket('2001', 1, 875),
  dayTicket('2002', 2, 1450),
  dayTicket('2003', 3, 1995),
  dayTicket('2004', 4, 2495),
  dayTicket('2005', 5, 2950),
  {
    id: '2016',
    category: 'Barcodes',
    description: { nl: 'Nachtbusticket', en: 'Night bus ticket' },
    cents: 520,
    hours: 1.5,
  },
  {
    id: 'GT2009',
    category: 'Barcode groepstickets',
    description: { nl: 'Groepsdagticket voor 3', en: 'Group day ticket for 3' },
    cents: 1980,
    hours: 24,
    members: 3,
  },
  // Sold at the machines only: the app leaves it out.
  {
    id: '1001',
    category: 'Papier',
    description: { nl: 'Papieren dagkaart', en: 'Paper day card' },
    cents: 950,
    hours: 24,
  },
];

export function findProduct(id: string): TicketProduct {
  const product = products.find((one) => one.id === id);
  if (!product) throw new Refusal(8002, 'ProductId is unknown');
  return product;
}

export function writeProduct({ id, category, description, cents, hours }: TicketProduct) {
  const period = hours % 24 === 0 ? { amount: hours / 24, unit: 'Dag' } : { amount: hours, unit: 'Uur' };
  return {
    ProductId: id,
    ProductCategory: category,
    ProductDescription: description.nl,
    ProductDescription_EN: description.en,
    Tariffs: [{ Price: toAmount(cents), TravelPeriod: { ValidityAmount: period.amount, Validity: period.unit } }],
  };
}
