/*
 * Calls the back office through the gateway and turns its answers into values the app can use:
 * product summaries, a barcode as a data URI, checked ticket info. The requests go through
 * `getJson` and `postJson`, which turn a `RequestError` into an `AmyyonApiError`, so that callers
 * can read the result code; other errors pass unchanged. Activation also looks at the result code
 * of an answer that came through without an error.
 */
import { DateTime } from 'luxon';
import { euroAmountToCents } from '@/app/formatting/money';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { RequestError } from '@/app/gateway/RequestError';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { groupTicketsCategory, travelTicketsCategory } from '../records/product';
import { AmyyonApiError, type AmyyonResultDto } from './AmyyonApiError';
import { mapJsonToTicketInfo, type TicketInfo } from './ticketInfo';

/**
 * Amounts may arrive as a number or as text and have to be converted before anything is counted
 * with them: `Number('2.50')` and `Number(2.5)` give the same.
 */
type Numeric = number | string;

interface ProductDto {
  ProductId: string;
  ProductCategory: string;
  ProductDescription: string;
  ProductDescription_EN: string;
  Tariffs: { Price: Numeric; TravelPeriod: { ValidityAmount: Numeric; Validity: string } }[];
}

interface ActionCodeDto {
  ActionCodeDiscountAmount: Numeric;
  ProductId: string;
}

export interface ProductSummary {
  id: string;
  description: { nl: string; en: string };
  /**
   * `amount` is NaN and `unit` undefined when the back office sent no tariff, so check them before
   * use.
   */
  validity: { amount: number; unit: string | undefined };
  /** In euro cents. */
  price: number;
  category: string;
}

/** The endpoints of Amyyon, the back office of the operator's barcode tickets. */
@Service(ApiGateway)
export class AmyyonApi {
  constructor(private readonly gateway: ApiGateway) {}

  getBarcodeProducts(): Promise<ProductSummary[]> {
    return this.getProducts([travelTicketsCategory, groupTicketsCategory]);
  }

  async getProducts(categories: string[]): Promise<ProductSummary[]> {
    const { Products } = await this.getJson<{ Products: ProductDto[] }>('/products');
    return Products.filter(({ ProductCategory }) => categories.includes(ProductCategory)).map(mapProductSummary);
  }

  async activateTicket(TicketId: string): Promise<void> {
    Log.debug('Calling ActivateTicket for {TicketId}', TicketId);
    const result = await this.postJson<AmyyonResultDto>('/tickets/amyapi.ActivateTicket', undefined, { TicketId });
    // The request can succeed while the activation is refused. Only a result code of 0 counts as
    // done, so an answer without a code is an error too.
    if (result.Resultcode === 0) return;
    // There is no `RequestError` to wrap here, so one is built from the body, with 200 because the
    // request itself went through.
    const error = new AmyyonApiError({ status: 200, body: result });
    Log.error(error, 'Could not activate purchase: {PurchaseId}, error: {ErrorMessage}', TicketId, error.message);
    throw error;
  }

  async getBarcodeImage(TicketId: string): Promise<string> {
    Log.info('Get barcode image for {PurchaseId}', TicketId);
    const { BarcodeBase64 } = await this.getJson<{ BarcodeBase64?: string }>('/tickets/amyapi.GetBarcode', {
      TicketId,
    });
    // An absent or empty image fails here; otherwise the caller would get a data URI with no
    // picture in it.
    if (!BarcodeBase64) throw new Error('property BarcodeBase64 is missing');
    return `data:image/png;base64,${BarcodeBase64}`;
  }

  async getTicketInfo(TicketId: string): Promise<TicketInfo> {
    Log.debug('Calling GetTicketInfo for {TicketId}', TicketId);
    return mapJsonToTicketInfo(await this.getJson('/tickets/amyapi.GetTicketInfo', { TicketId }));
  }

  /** With `order` the code is also reserved. */
  validateActionCode(Actioncode: string, order: boolean): Promise<ActionCodeDto> {
    // The flag is sent as the word `True` or `False`, and the start date without a time, as in
    // 2031-03-05.
    const query = { Actioncode, Order: order ? 'True' : 'False', StartDate: DateTime.now().toISODate() };
    return this.getJson('/tickets/amyapi.ValidateActionCode', query);
  }

  getJson<T>(path: string, query?: Query): Promise<T> {
    return this.gateway.getJson<T>(path, query).catch(AmyyonApi.wrapError);
  }

  postJson<T>(path: string, query: Query | undefined, body: unknown): Promise<T> {
    return this.gateway.postJson<T>(path, query, body).catch(AmyyonApi.wrapError);
  }

  /**
   * Doesn't use `this`, so it can be handed to `catch` as a bare function. Its return type `never`
   * leaves the type of the promise as it was.
   */
  static wrapError(error: unknown): never {
    throw error instanceof RequestError ? new AmyyonApiError(error) : error;
  }
}

function mapProductSummary(dto: ProductDto): ProductSummary {
  // Only the first tariff counts. The optional chaining lets a product without one through instead
  // of failing the whole list: `Number(undefined)` is NaN and not 0, so a missing validity can't
  // be taken for a real one.
  const tariff = dto.Tariffs?.[0];
  return {
    id: dto.ProductId,
    description: { nl: dto.ProductDescription, en: dto.ProductDescription_EN },
    validity: { amount: Number(tariff?.TravelPeriod?.ValidityAmount), unit: tariff?.TravelPeriod?.Validity },
    price: euroAmountToCents(Number(tariff?.Price)),
    category: dto.ProductCategory,
  };
}
