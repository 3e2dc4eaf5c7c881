/*
 * Joins three collaborators: the API sends the requests, the session supplies them with a token,
 * and the store keeps what the device remembers. A call for a logged-in customer usually runs as a
 * callback inside `session.makeApiCall`, after which the answer is mapped from the back office's
 * record to the app's own. `login` starts the session on which later calls rely, and `clearTokens`
 * ends it. The stored first name and push topic follow the account through `remember`, which runs
 * after a login and whenever the personal information is read.
 */
import { onlyUnique } from '@/app/lists/lists';
import { Service } from '@/app/registry/Injector';
import { MijnVelunoAPI } from './client/MijnVelunoAPI';
import { MijnVelunoError } from './client/MijnVelunoError';
import {
  type CardProductDTO,
  type MijnVelunoCardProduct,
  type MijnVelunoProducts,
  mapCardProductToDomain,
} from './records/cardProduct';
import { groupInvoicesByCard, type InvoicesByCard, mapInvoiceDTOtoDomain } from './records/invoice';
import {
  mapDomainToNotificationDTO,
  mapNotificationDTOtoDomain,
  type TravelCostNotification,
} from './records/notification';
import type { OptInDTO, OptInsDTO } from './records/optIn';
import { type MijnVelunoOVChipCard, mapOVChipCardDTOtoDomain } from './records/ovChipCard';
import { type MijnVelunoTrip, mapTripToDomain } from './records/trip';
import { type MijnVelunoUser, mapUserDomainToDTO, mapUserDTOToDomain } from './records/user';
import { MijnVelunoSession } from './session/MijnVelunoSession';
import { MijnVelunoStoreWrapper } from './session/MijnVelunoStoreWrapper';
import type { MijnVelunoTokens } from './session/mijnVelunoStore';
import { travelCostTopic } from './session/travelCostTopic';

/** The screens' one way into the customer's account. */
@Service(MijnVelunoAPI, MijnVelunoStoreWrapper, MijnVelunoSession)
export class MijnVelunoService {
  constructor(
    private readonly api: MijnVelunoAPI,
    private readonly store: MijnVelunoStoreWrapper,
    private readonly session: MijnVelunoSession,
  ) {}

  isLoggedIn(): boolean {
    return this.session.isLoggedIn();
  }

  /**
   * Starting the session, remembering the customer and flushing the store count as one step: if
   * one of them fails, the half-begun session is ended before the caller gets the error.
   */
  async login(email: string, password: string): Promise<void> {
    try {
      this.remember(await this.session.start(email, password));
      // Awaited inside the `try`, so that a failed flush undoes the login as well.
      await this.store.flush();
    } catch (error) {
      await this.clearTokens();
      throw error;
    }
  }

  /** The customer stays logged in when the back office can't be told. */
  async logout(): Promise<void> {
    // Comes before the clearing, which takes away the token that this call needs.
    await this.session.makeApiCall((token) => this.api.logout(token));
    await this.clearTokens();
  }

  /** An account that is gone may refuse its own logout: the session ends whatever the answer, without a refresh. */
  async logoutAfterDeletion(): Promise<void> {
    // The token is read and the request begun before `clearTokens` runs. Nobody waits for the
    // answer, and the empty `catch` keeps a refusal from surfacing as an unhandled rejection.
    this.api.logout(this.store.getToken()).catch(() => {});
    await this.clearTokens();
  }

  /** Ends the session on this device: tokens, first name, push topic and invoice files. */
  clearTokens(): Promise<void> {
    return this.session.end();
  }

  /** The tokens, renewed if the back office no longer takes them. */
  async verifyTokens(): Promise<MijnVelunoTokens> {
    // The answer itself is not used: the call is there to have the back office judge the token.
    // The store is read only afterwards, so that tokens renewed on the way are the ones returned.
    await this.session.makeApiCall((token) => this.api.getLoginInformation(token));
    return this.store.getTokens();
  }

  /**
   * The types are taken from the mapped products: products of type "J", "P" and "J" give three
   * products and the types "J" and "P".
   */
  async getMyProducts(): Promise<MijnVelunoProducts> {
    const products = (await this.getProducts()).map(mapCardProductToDomain);
    return { products, productTypes: products.map(({ productType }) => productType).filter(onlyUnique) };
  }

  /**
   * Runs outside the session, since it needs no token. The country code is emptied after the
   * spread, so a value that the caller filled in is not passed on.
   */
  createAccount(user: MijnVelunoUser): Promise<unknown> {
    return this.api.createAccount(mapUserDomainToDTO({ ...user, countryCode: undefined }));
  }

  deleteAccount(): Promise<unknown> {
    return this.session.makeApiCall((token) => this.api.deleteAccount(token));
  }

  async getTrips(cardProductId: string): Promise<MijnVelunoTrip[]> {
    // Having no trips can show in two ways: as the `noProductsFound` error, turned into an empty
    // list here, or as an answer without `Trips`, which the `??` below covers. Other errors still
    // reach the caller.
    const answer = await this.session
      .makeApiCall((token) => this.api.getProductTrips(token, cardProductId))
      .catch(takeNoneFoundAs({ Trips: [] }));
    return answer.Trips?.map(mapTripToDomain) ?? [];
  }

  async getOVChipCards(): Promise<MijnVelunoOVChipCard[]> {
    const cards = await this.session.makeApiCall((token) => this.api.getOVChipCards(token));
    return cards?.map(mapOVChipCardDTOtoDomain) ?? [];
  }

  linkOVChipCard(engravedCardId: string, cardHolder: string): Promise<void> {
    return this.session.makeApiCall((token) => this.api.linkOVChipCard(token, engravedCardId, cardHolder));
  }

  unlinkOVChipCard(engravedCardId: string): Promise<unknown> {
    return this.session.makeApiCall((token) => this.api.unlinkOVChipCard(token, engravedCardId));
  }

  async getMyFlexCards(): Promise<MijnVelunoCardProduct[]> {
    const products = await this.getProducts();
    // Filters the back office's records before mapping them, so the dates and amounts of other
    // products are not read at all.
    return products.filter(({ ProductType }) => ProductType === 'P').map(mapCardProductToDomain);
  }

  async getPersonalInformation(): Promise<MijnVelunoUser> {
    const { Person } = await this.session.makeApiCall((token) => this.api.getLoginInformation(token));
    const user = mapUserDTOToDomain(Person);
    // Brings the stored name and topic up to date with what the back office holds now.
    this.remember(user);
    return user;
  }

  /**
   * The name is stored only once the back office has accepted the change; a refusal leaves the
   * store as it was. The push topic stays put until `getPersonalInformation` next reads the
   * address.
   */
  async updatePersonalInformation(user: MijnVelunoUser): Promise<void> {
    await this.session.makeApiCall((token) => this.api.updateAccount(token, mapUserDomainToDTO(user)));
    this.store.setUserFirstName(user.firstName);
  }

  async getInvoices(): Promise<InvoicesByCard> {
    const invoices = await this.session.makeApiCall((token) => this.api.getInvoices(token));
    // Invoices for the cards A, B and A become two entries: A with two invoices and B with one.
    return groupInvoicesByCard(invoices.map(mapInvoiceDTOtoDomain));
  }

  /** The document in Base64. */
  getInvoicePdf(invoicePDFDocId: string): Promise<string> {
    return this.session.makeApiCall((token) => this.api.getInvoicePdf(token, invoicePDFDocId));
  }

  /** Those of these opt-ins that are offered, each with whether the customer has chosen it. */
  async getOptIns(ids: readonly string[]): Promise<OptInsDTO> {
    const offered = await this.session.makeApiCall((token) => this.api.getOptIns(token));
    const chosen = await this.session.makeApiCall((token) => this.api.getMyOptIns(token));
    // An answer without `OptIns` gives an empty set, so nothing counts as chosen. With the ids a
    // and b asked for, a and c offered and a chosen, the result is a alone, with `Selected` true.
    const chosenIds = new Set(chosen.OptIns?.map(({ OptInId }) => OptInId));
    const wanted = offered.OptIns.filter(({ OptInId }) => ids.includes(OptInId));
    return { ...offered, OptIns: wanted.map((optIn) => ({ ...optIn, Selected: chosenIds.has(optIn.OptInId) })) };
  }

  /**
   * `Selected` is the state to reach: true adds the opt-in to the customer's own, false removes
   * it.
   */
  saveOptIn(optIn: OptInDTO): Promise<unknown> {
    return this.session.makeApiCall((token) =>
      optIn.Selected ? this.api.putMyOptIn(token, optIn) : this.api.deleteMyOptIn(token, optIn),
    );
  }

  async getNotifications(): Promise<TravelCostNotification[]> {
    const notifications = await this.session.makeApiCall((token) => this.api.getNotifications(token));
    return notifications?.map(mapNotificationDTOtoDomain) ?? [];
  }

  async updateNotification(notification: TravelCostNotification): Promise<void> {
    // Mapped before the call, so that a notification that can't be mapped is rejected before
    // anything is sent.
    const sent = mapDomainToNotificationDTO(notification);
    await this.session.makeApiCall((token) => this.api.updateNotification(token, sent));
  }

  /**
   * Shared by `getMyProducts` and `getMyFlexCards`, which thus both give empty lists for an
   * account without products.
   */
  private getProducts(): Promise<CardProductDTO[]> {
    return this.session.makeApiCall((token) => this.api.getProducts(token)).catch(takeNoneFoundAs([]));
  }

  /**
   * The first name is overwritten each time, while an absent address leaves the stored topic
   * alone.
   */
  private remember({ firstName, email }: MijnVelunoUser): void {
    this.store.setUserFirstName(firstName);
    // The device follows whatever topic the store holds. The back office sends to that of the address which it knows.
    if (email) this.store.setTravelCostTopic(travelCostTopic(email));
  }
}

/** The back office calls it an error when there is nothing to list. */
function takeNoneFoundAs<Empty>(empty: Empty): (error: unknown) => Empty {
  return (error) => {
    // Comparing with `===` works because each kind of error is a single shared value. Anything
    // else is thrown on, so that a failure is not mistaken for an empty list.
    if (error === MijnVelunoError.noProductsFound) return empty;
    throw error;
  };
}
