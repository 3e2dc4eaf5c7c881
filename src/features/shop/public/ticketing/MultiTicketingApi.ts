/*
 * Turns each ticketing call into a request on the gateway, and fetches the venues from the CMS.
 * The ticketing endpoints pass through `getJson` or `postJson`, where a rejected request is logged
 * and thrown again as a `MultiTicketingError`. The venues take another way, so their failures
 * arrive as the CMS client throws them. Answers are typed but not checked here, which leaves
 * callers to deal with fields that are absent.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import type { CmsEntityPage } from '@/app/cms/cmsPage';
import { configuration } from '@/app/configuration/configuration';
import { ApiGateway, type Headers } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { toMillis } from '@/app/time/toMillis';
import type { OrderedTicket } from '@/features/tickets/public/store/barcodeSlice';
import { i18n } from '@/localisation/v1/i18n';
import type { TicketAvailabilityDto } from '../attractions/availability';
import { type GlobalResellerVenue, venueFields } from '../attractions/globalResellerVenue';
import type { ResellerUserDto } from '../attractions/multiTicketingProduct';
import type { ReservationBarcode, ReservationStatus, ReservationTicketType } from '../attractions/reservation';
import type { InvoiceContactInfo } from '../invoice/invoiceStore';
import { MultiTicketingError } from './MultiTicketingError';

/**
 * The wire format, with its own spelling of `cancelationPolicy`; `mapTicketType` in the service
 * renames it for the rest of the app.
 */
export interface TicketTypeDto {
  ticketTypeId: number;
  ticketTypeName: string;
  ticketTypePrice: number;
  cancelationPolicy: ReservationTicketType['cancellationPolicy'];
}

interface CreateReservationDto {
  userId: number;
  tickets: { ticketTypeId: number; ticketNumber: number }[];
  ticketDate: string;
  ticketTime: string;
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface CreateReservationResponseDto {
  reservationId: string;
  reservationValidUntil: string;
}

export interface ReservationInfoDto {
  status: ReservationStatus;
  errorCode?: string;
  barcodes?: ReservationBarcode[];
}

/**
 * `tickets` is what the back office is expected to send. The service tests at run time that it is
 * a list.
 */
interface OrderResponseDto {
  tickets: OrderedTicket[];
  paymentPageUri?: string;
}

const PaymentMethod = 'visa';

// Longer than other requests: what the reseller has held is only known from its answer, and a late order can still be paid.
const reservationWaitMillis = toMillis({ minutes: 1 });
/**
 * Ten minutes, or 10 × 60 × 1000 = 600,000 milliseconds.
 */
const orderWaitMillis = toMillis({ minutes: 10 });

/** The endpoints of the reseller, and of the one order that pays for a whole cart. */
@Service(ApiGateway, ContentfulAPI)
export class MultiTicketingApi {
  constructor(
    private readonly gateway: ApiGateway,
    private readonly cms: ContentfulAPI,
  ) {}

  /**
   * An answer without `users` counts as an empty list, so callers can map it at once.
   */
  async getUsers(): Promise<ResellerUserDto[]> {
    const { users } = await this.getJson<{ users?: ResellerUserDto[] }>('/ticketing/AvailableUsers');
    return users ?? [];
  }

  /**
   * The language is read at the moment of the call, so types fetched before a change of language
   * are not renewed by it.
   */
  async getTicketTypes(userId: number, ticketDate: string): Promise<TicketTypeDto[]> {
    const query = { userId, language: i18n.getLanguage(), ticketDate };
    const { ticketTypes } = await this.getJson<{ ticketTypes?: TicketTypeDto[] }>('/ticketing/TicketTypes', query);
    return ticketTypes ?? [];
  }

  /**
   * The answer can be null, unlike the lists above; `getAvailability` in the service turns that
   * into an empty list.
   */
  getTicketAvailability(userId: number, startDate: string, endDate: string): Promise<TicketAvailabilityDto | null> {
    return this.getJson('/ticketing/Availability', { userId, startDate, endDate });
  }

  createReservation(reservation: CreateReservationDto): Promise<CreateReservationResponseDto> {
    return this.postJson('/ticketing/CreateReservation', reservation, reservationWaitMillis);
  }

  cancelReservation(reservationId: string): Promise<{ success: boolean }> {
    return this.postJson('/ticketing/CancelReservation', { reservationId });
  }

  /**
   * The caller must pass the same `orderId` when it sends an order again, as it becomes the
   * idempotency key; a new id would make it a new order. The order of both lists matters too,
   * since a refusal names a line by its position in one of them.
   */
  placeOrder(
    orderId: string,
    amyyonOrderLines: { productId: string; quantity: number; actionCode?: string }[],
    globalResellerOrderLines: { reservationId: string }[],
    invoiceContactInfo: InvoiceContactInfo,
  ): Promise<OrderResponseDto> {
    // Success and failure lead to the same address, so the return from the payment page does not
    // by itself tell which of them happened.
    const callbackUrl = `${configuration.API_BASE_URL}/tickets/purchase-complete`;
    const order = {
      paymentMethod: PaymentMethod,
      callBackUrl_Succes: callbackUrl,
      callBackUrl_Failed: callbackUrl,
      amyyonOrderLines,
      globalResellerOrderLines,
      invoiceContactInfo,
    };
    // By its key the back office knows an order that comes again, and answers with the one that it has.
    return this.postJson('/ticketing/Order', order, orderWaitMillis, { 'Idempotency-Key': orderId });
  }

  getReservationInfo(reservationId: string): Promise<ReservationInfoDto> {
    return this.getJson('/ticketing/Reservations', { reservationId });
  }

  getGlobalResellerVenues(language: string): Promise<CmsEntityPage<GlobalResellerVenue>> {
    return this.cms.getEntities('global-reseller-venue', venueFields, language);
  }

  /**
   * `T` is the caller's claim about the answer; nothing compares it with what came in.
   */
  private getJson<T>(path: string, query?: Query): Promise<T> {
    return this.gateway.getJson<T>(path, query).catch((error) => fail('GET', error));
  }

  /**
   * `more` is spread last, so a header in it wins over the default `Content-Type`. Without
   * `waitMillis` the gateway receives undefined and no wait of this class applies.
   */
  private postJson<T>(path: string, body: object, waitMillis?: number, more?: Headers): Promise<T> {
    const headers = { 'Content-Type': 'application/json', ...more };
    return this.gateway.postJson<T>(path, undefined, body, headers, waitMillis).catch((error) => fail('POST', error));
  }
}

/**
 * The return type `never` lets both `catch` handlers keep the type of the request. The wrapped
 * error carries the status and body along, and `Ordering` needs them to tell a refusal from a lost
 * answer and to find the refused line.
 */
function fail(method: string, error: unknown): never {
  Log.debug(`Ticketing api ${method} query unsuccessful`, error);
  throw new MultiTicketingError(error);
}
