/*
 * Stands between the back office's api and the app's records. To update a purchase it fetches the
 * ticket info, picks the kind of purchase by payment and activation, fetches a barcode for each
 * activated ticket and has the result compared with the old purchase. The old purchase is not
 * changed: the new one is built from its `identity`. Activating returns nothing, so the new state
 * has to be fetched afterwards with `getUpdatedPurchase`.
 */
import { DateTime, Duration } from 'luxon';
import { euroAmountToCents } from '@/app/formatting/money';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';
import { Product } from '../records/product';
import {
  ActivatedPurchase,
  type AnyPurchase,
  FailedPurchase,
  type PaidPurchase,
  PendingPurchase,
  UnactivatedPurchase,
} from '../records/purchase';
import { assertUpdatedPurchaseHasOnlyExpectedChanges } from '../records/purchaseChanges';
import { ActivatedTicket, UnactivatedTicket } from '../records/ticket';
import { AmyyonApi, type ProductSummary } from './AmyyonApi';
import { AmyyonApiError } from './AmyyonApiError';
import { BarcodeDelayedError } from './BarcodeDelayedError';
import {
  type GroupTicketInfo,
  isActivatedGroupTicketInfo,
  isActivatedSingleTicketInfo,
  isGroupTicketInfo,
  isUnpaidTicketInfo,
  type SingleTicketInfo,
  type TicketInfo,
  type TicketState,
} from './ticketInfo';

export interface ActionCodeDiscount {
  /** As the traveller typed it. */
  actionCode: string;
  discountAmountCents: number;
  productId: string;
}

/**
 * Milliseconds in each unit the back office may name. A `Dag` is a fixed 24 hours and not a
 * calendar day, and a product with a unit not listed here is not offered.
 */
const validityUnitDurationMs: Record<string, number> = { Uur: 3_600_000, Dag: 24 * 3_600_000 };

const unknownTicketCode = 8103;

/** Turns the back office's answers into products, new versions of purchases, and discounts. */
@Service(AmyyonApi)
export class AmyyonService {
  constructor(private readonly api: AmyyonApi) {}

  async getBarcodeProducts(): Promise<Product[]> {
    // The names are fixed in the language of this moment; after a change of language the products
    // have to be fetched again.
    const language = i18n.getLanguage();
    const summaries = await this.api.getBarcodeProducts();
    // The empty array makes `flatMap` drop a product that can't be mapped, so one bad product
    // doesn't cost the traveller the others.
    return summaries.flatMap((summary) => mapProduct(summary, language) ?? []);
  }

  /** Fails with a `BarcodeDelayedError` where only the barcode is missing. */
  async getUpdatedPurchase(purchase: AnyPurchase): Promise<AnyPurchase> {
    Log.info('Get updated ticket info of purchase: {PurchaseId}', purchase.id);
    // `readRefusal` either throws the error again or turns it into a failed payment, which then
    // takes the normal path below. It covers this call alone: an error while fetching barcodes
    // doesn't pass through it.
    const info = await this.api.getTicketInfo(purchase.id).catch((error) => readRefusal(purchase, error));
    const updated = await this.tryCreateUpdatedPurchase(purchase, info);
    // Comes before the return, so that if the check throws, the caller gets no new version at all.
    assertUpdatedPurchaseHasOnlyExpectedChanges(purchase, updated);
    return updated;
  }

  async activatePurchase({ id, productId }: AnyPurchase): Promise<void> {
    Log.info('Activating purchase: {PurchaseId} - product: {ProductId}', id, productId);
    await this.api.activateTicket(id);
  }

  validateActionCode(code: string): Promise<ActionCodeDiscount> {
    Log.info('Validating action code: {ActionCode}', code);
    return this.getDiscount(code, false);
  }

  reserveActionCode(code: string): Promise<ActionCodeDiscount> {
    Log.info('Reserve action code: {ActionCode}', code);
    return this.getDiscount(code, true);
  }

  /**
   * Checking and reserving a code are the same request and differ only in `order`. An answer
   * without a product fails, as the discount is tied to one product.
   */
  private async getDiscount(actionCode: string, order: boolean): Promise<ActionCodeDiscount> {
    const { ActionCodeDiscountAmount, ProductId } = await this.api.validateActionCode(actionCode, order);
    if (!ProductId) throw new Error('property ProductId is missing');
    return {
      actionCode,
      discountAmountCents: euroAmountToCents(Number(ActionCodeDiscountAmount)),
      productId: ProductId,
    };
  }

  private async tryCreateUpdatedPurchase(purchase: AnyPurchase, info: TicketInfo): Promise<AnyPurchase> {
    if (isGroupTicketInfo(info)) return this.tryCreateUpdatedPurchaseFromGroupTicketInfo(purchase, info);
    // What is neither a group nor unpaid is a single ticket. Below this line only pending and
    // failed are left.
    if (!isUnpaidTicketInfo(info)) return this.tryCreateUpdatedPurchaseFromSingleTicketInfo(purchase, info);

    const template = `Update purchase to ${info.paymentStatus} purchase - purchase id:  {PurchaseId}, product id: {ProductId}`;
    Log.info(template, purchase.id, purchase.productId);
    const Kind = info.paymentStatus === 'failed' ? FailedPurchase : PendingPurchase;
    return new Kind(...purchase.identity);
  }

  private tryCreateUpdatedPurchaseFromSingleTicketInfo(purchase: AnyPurchase, info: SingleTicketInfo) {
    const template = 'Try update purchase from SingleTicketInfo - purchase id:  {PurchaseId}, service id: {ServiceId}';
    Log.info(template, purchase.id, info.serviceId);
    // The info of a single ticket has no ticket id of its own, so the purchase's id takes that
    // place and is also the one its barcode is fetched with.
    return this.createPaidPurchase(purchase, [{ ...info, ticketId: purchase.id }], isActivatedSingleTicketInfo(info));
  }

  private tryCreateUpdatedPurchaseFromGroupTicketInfo(purchase: AnyPurchase, info: GroupTicketInfo) {
    const template =
      'Try update purchase from GroupTicketInfo - purchase id:  {PurchaseId}, Group Ticket: {GroupTicket}';
    Log.info(template, purchase.id, info.groupTicket);
    return this.createPaidPurchase(purchase, info.tickets, isActivatedGroupTicketInfo(info));
  }

  /**
   * No barcode is asked for before activation. After it, the barcodes of all members are fetched
   * at once and keep the members' order. One failure fails the whole purchase: if the second of
   * three doesn't arrive, the other two are dropped and a `BarcodeDelayedError` carries the cause.
   */
  private async createPaidPurchase(
    { identity }: AnyPurchase,
    members: (TicketState & { ticketId: string })[],
    isActivated: boolean,
  ): Promise<PaidPurchase> {
    if (!isActivated) {
      const tickets = members.map((one) => new UnactivatedTicket(one.ticketId, one.serviceId, one.validityStart));
      return new UnactivatedPurchase(...identity, tickets);
    }
    const tickets = members.map(
      async ({ ticketId, serviceId, validityStart }) =>
        new ActivatedTicket(ticketId, serviceId, validityStart, await this.api.getBarcodeImage(ticketId)),
    );
    const complete = await Promise.all(tickets).catch((error) => {
      throw new BarcodeDelayedError(error);
    });
    return new ActivatedPurchase(...identity, complete);
  }
}

/** The back office doesn't know the ticket, and a day after the order it won't any more. */
function readRefusal({ paymentStatus, purchaseDate }: AnyPurchase, error: unknown): TicketInfo {
  const isUnknown = error instanceof AmyyonApiError && error.resultCode === unknownTicketCode;
  // All three conditions have to hold. An unpaid order of 25 hours ago that the back office
  // doesn't know becomes failed; at 23 hours the same error is thrown again, and a purchase
  // already paid isn't turned into a failed one by this.
  const isForGood = isUnknown && paymentStatus !== 'successful' && purchaseDate < DateTime.now().minus({ days: 1 });
  if (!isForGood) throw error;
  return { paymentStatus: 'failed' };
}

/** Nothing for a product of which the app can't tell what it costs or how long it holds. */
function mapProduct(summary: ProductSummary, language: 'nl' | 'en'): Product | undefined {
  const { id, description, validity, price, category } = summary;
  // An unknown unit gives NaN and so does a missing amount, so one check on the product covers
  // both. An amount of 2 with `Dag` gives 172,800,000.
  const millis = validity.amount * (validityUnitDurationMs[validity.unit ?? ''] ?? Number.NaN);
  // Zero is finite, so a product with a price of 0 is still offered.
  if (!Number.isFinite(millis) || !Number.isFinite(price)) {
    Log.warn('Product {ProductId} has no usable tariff and is not offered', id);
    return undefined;
  }
  // With `||` an empty description falls back to the English one too, which `??` would not do.
  const name = description[language] || description.en;
  return new Product(id, name, name, Duration.fromMillis(millis), price, category);
}
