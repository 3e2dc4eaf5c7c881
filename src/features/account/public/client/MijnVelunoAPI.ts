/*
 * Translates method calls into requests to the account back office and unwraps the answers. A call
 * for a logged-in customer goes through one of the private helpers, which add the token header and
 * pass the request to `executeRequest`, so that refusals come out as `MijnVelunoError`. Logging in
 * and refreshing go through `readTokens` instead, which also insists on usable tokens. The class
 * holds no token: the caller hands one over with each call that needs it.
 */
import { ApiGateway, type Headers } from '@/app/gateway/ApiGateway';
import type { Query } from '@/app/gateway/buildQueryString';
import { Service } from '@/app/registry/Injector';
import { toMillis } from '@/app/time/toMillis';
import type { DownloadedFile, DownloadSettings } from '@/platform/files/download';
import type { CardProductDTO } from '../records/cardProduct';
import { type InvoiceDTO, invoiceFilePrefix } from '../records/invoice';
import type { NotificationDTO } from '../records/notification';
import type { OptInDTO, OptInsDTO } from '../records/optIn';
import type { OVChipCardDTO } from '../records/ovChipCard';
import type { ProductTripDTO } from '../records/trip';
import type { AccountDTO, LoginInformationDTO } from '../records/user';
import { executeRequest } from './executeRequest';
import { InvoicePDFError } from './InvoicePDFError';
import { MijnVelunoError } from './MijnVelunoError';

/**
 * `readTokens` insists on the first two. `WebViewToken` is not checked there.
 */
export interface TokenResponseDTO {
  AccessToken: string;
  RefreshToken: string;
  WebViewToken: string;
}

/** Without one the call is sent all the same, and refused. */
type Token = string | undefined;

/** The calls of the account back office. */
@Service(ApiGateway)
export class MijnVelunoAPI {
  constructor(private readonly gateway: ApiGateway) {}

  login(Email: string, Password: string): Promise<TokenResponseDTO> {
    return readTokens(this.gateway.postJson('/mijn-veluno/token', undefined, { Email, Password }));
  }

  logout(token: Token): Promise<unknown> {
    return this.postLoggedInJson(token, '/mijn-veluno/logout');
  }

  /**
   * The refresh token travels in the header that otherwise carries the access token; the body is
   * an empty record.
   */
  refreshToken(refreshToken: Token): Promise<TokenResponseDTO> {
    return readTokens(this.gateway.postJson('/mijn-veluno/refreshtoken', undefined, {}, headerOf(refreshToken)));
  }

  createAccount(account: AccountDTO): Promise<unknown> {
    return executeRequest(this.gateway.postJson('/mijn-veluno/account', undefined, account));
  }

  deleteAccount(token: Token): Promise<unknown> {
    return this.deleteLoggedInJson(token, '/mijn-veluno/account');
  }

  updateAccount(token: Token, account: AccountDTO): Promise<unknown> {
    return this.putLoggedInJson(token, '/mijn-veluno/account', undefined, account);
  }

  /**
   * The list is expected in the answer: an account without products is reported as an error, which
   * `executeRequest` throws before this line is reached.
   */
  async getProducts(token: Token): Promise<CardProductDTO[]> {
    const body = await this.getLoggedInJson<{ CardProducts: CardProductDTO[] }>(token, '/mijn-veluno/products');
    return body.CardProducts;
  }

  getProductTrips(token: Token, CardProductId: string): Promise<{ Trips?: ProductTripDTO[] }> {
    return this.getLoggedInJson(token, '/mijn-veluno/product-trips', { CardProductId });
  }

  /**
   * Undefined when the answer has no `Cards`; the caller decides what that means.
   */
  async getOVChipCards(token: Token): Promise<OVChipCardDTO[] | undefined> {
    const body = await this.getLoggedInJson<{ Cards?: OVChipCardDTO[] }>(token, '/mijn-veluno/cards');
    return body.Cards;
  }

  async linkOVChipCard(token: Token, EngravedCardId: string, CardHolder: string): Promise<void> {
    await this.postLoggedInJson(token, '/mijn-veluno/cards', undefined, { EngravedCardId, CardHolder });
  }

  unlinkOVChipCard(token: Token, EngravedCardId: string): Promise<unknown> {
    return this.deleteLoggedInJson(token, '/mijn-veluno/cards', { EngravedCardId });
  }

  async getInvoices(token: Token): Promise<InvoiceDTO[]> {
    const body = await this.getLoggedInJson<{ CollectionOrders: InvoiceDTO[] }>(
      token,
      '/mijn-veluno/collection-orders',
    );
    return body.CollectionOrders;
  }

  /** The document in Base64. */
  async getInvoicePdf(token: Token, id: string): Promise<string> {
    // The id is encoded by hand because the download helper takes a finished path and no separate
    // query.
    const path = `/mijn-veluno/invoice-pdf?InvoicePDFDocId=${encodeURIComponent(id)}`;
    // With this prefix, a download that is left behind is still found at logout.
    const settings = { fileName: `${invoiceFilePrefix}download.json`, timeoutMillis: toMillis({ minutes: 1 }) };
    const file = await this.downloadLoggedInBlob(token, path, settings);
    // The file is removed once it has been read, also when the reading fails. Parsing comes after
    // that, so an answer that is not JSON rejects without leaving the file behind.
    const content = JSON.parse(await file.text().finally(file.remove));
    // `executeRequest` has seen only the file and not its content, so a refusal inside it ends up
    // here: `{"Resultcode": 5}` has no `PDFDocument` and gives `InvoicePDFError.failed`. The `?.`
    // covers a content of `null`.
    if (typeof content?.PDFDocument !== 'string') throw InvoicePDFError.failed;
    return content.PDFDocument;
  }

  getLoginInformation(token: Token): Promise<LoginInformationDTO> {
    return this.getLoggedInJson(token, '/mijn-veluno/login');
  }

  getOptIns(token: Token): Promise<OptInsDTO> {
    return this.getLoggedInJson(token, '/mijn-veluno/opt-ins');
  }

  getMyOptIns(token: Token): Promise<Partial<OptInsDTO>> {
    return this.getLoggedInJson(token, '/mijn-veluno/my-opt-ins');
  }

  /**
   * Only the id is sent. That the opt-in is chosen follows from the method, PUT here and DELETE in
   * `deleteMyOptIn`, and not from `Selected`.
   */
  putMyOptIn(token: Token, { OptInId }: OptInDTO): Promise<unknown> {
    return this.putLoggedInJson(token, '/mijn-veluno/my-opt-ins', undefined, { OptInId });
  }

  deleteMyOptIn(token: Token, { OptInId }: OptInDTO): Promise<unknown> {
    return this.deleteLoggedInJson(token, '/mijn-veluno/my-opt-ins', { OptInId });
  }

  async getNotifications(token: Token): Promise<NotificationDTO[] | undefined> {
    const body = await this.getLoggedInJson<{ Notifications?: NotificationDTO[] }>(
      token,
      '/mijn-veluno/my-notifications',
    );
    return body.Notifications;
  }

  updateNotification(token: Token, notification: NotificationDTO): Promise<unknown> {
    // Picks the fields that the update takes; whatever else the record holds stays out of the
    // request.
    const { EngravedCardId, CardProductId, NotificationAmount } = notification;
    const body = { EngravedCardId, CardProductId, NotificationAmount };
    // The back office wants the card twice, and spells it differently in the query.
    return this.putLoggedInJson(token, '/mijn-veluno/my-notifications', { EngravedCardID: EngravedCardId }, body);
  }

  /**
   * `Body` is a promise by the caller about the shape of the answer: nothing here checks it,
   * beyond the status fields that `executeRequest` looks at.
   */
  private getLoggedInJson<Body>(token: Token, path: string, query?: Query): Promise<Body> {
    return executeRequest(this.gateway.getJson<Body>(path, query, headerOf(token)));
  }

  private postLoggedInJson(token: Token, path: string, query?: Query, body?: unknown): Promise<unknown> {
    return executeRequest(this.gateway.postJson(path, query, body, headerOf(token)));
  }

  /**
   * Unlike in the other helpers, the query must be passed even when there is none, because the
   * body comes after it.
   */
  private putLoggedInJson(token: Token, path: string, query: Query | undefined, body: unknown): Promise<unknown> {
    return executeRequest(this.gateway.putJson(path, query, body, headerOf(token)));
  }

  /**
   * Takes no body: what is to be deleted is named in the query.
   */
  private deleteLoggedInJson(token: Token, path: string, query?: Query): Promise<unknown> {
    return executeRequest(this.gateway.delete(path, query, headerOf(token)));
  }

  /**
   * Resolves to the file and not to its content, so the caller has to read and remove it.
   */
  private downloadLoggedInBlob(token: Token, path: string, settings: DownloadSettings): Promise<DownloadedFile> {
    return executeRequest(this.gateway.downloadBlob(path, settings, headerOf(token)));
  }
}

/** Something on the way may answer in the back office's place, and has no tokens. */
async function readTokens(request: Promise<TokenResponseDTO>): Promise<TokenResponseDTO> {
  // Runs first, so that a wrong password or a locked account keeps its own kind of error. Only an
  // answer that passes is examined for tokens, and since `null` passes too, the check below needs
  // its `?.`.
  const tokens = await executeRequest(request);
  if (!tokens?.AccessToken || !tokens.RefreshToken) throw MijnVelunoError.noAnswer;
  return tokens;
}

/** "Authorization" is taken by the app's own token. */
function headerOf(token: Token): Headers {
  return { myamyaccesstoken: `Bearer ${token ?? ''}` };
}
