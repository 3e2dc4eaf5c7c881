import { DateTime, type Duration } from 'luxon';

const NightBusTicketId = '2016';
const GroupDayTicketProductId = 'GT2009';

export const travelTicketsCategory = 'Barcodes';
export const groupTicketsCategory = 'Barcode groepstickets';

/** A barcode ticket that the operator sells. */
export class Product {
  constructor(
    readonly id: string,
    readonly displayName: string,
    readonly description: string,
    /** For how long a ticket holds once it is activated. Old stored products may lack it. */
    readonly validity: Duration | undefined,
    readonly priceEuroCents: number,
    readonly category?: string,
  ) {}
}

export function isNightBusTicket(productId: string): boolean {
  return productId === NightBusTicketId;
}

export function isGroupTicketProduct(productId: string): boolean {
  return productId === GroupDayTicketProductId;
}

export function getReadableValidity({ validity }: Product): { amount: number; unit: 'hour' | 'hours' } {
  const amount = validity?.as('hours') ?? 0;
  return { amount, unit: amount === 1 ? 'hour' : 'hours' };
}

/** From midnight until half past five, when the night buses run. */
export function shouldShowNightTicketOnTop(now: DateTime = DateTime.now()): boolean {
  return now.hour * 60 + now.minute < 5 * 60 + 30;
}
