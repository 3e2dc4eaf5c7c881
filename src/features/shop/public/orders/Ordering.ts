import { DateTime } from 'luxon';
import { isRefusal } from '@/app/gateway/isRefusal';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import type { RootState } from '@/app/store/RootState';
import { toPlainError } from '@/app/store/toPlainError';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { uuidV4 } from '@/platform/random/uuidV4';
import { multiTicketingStore } from '../attractions/multiTicketingStore';
import { type CartItem, filterExpiredItems, getMultiTicketItems, without } from '../cart/cartItem';
import { calculateTotals } from '../cart/cartTotals';
import { shoppingCartStore } from '../cart/shoppingCartStore';
import { contactInfoOf } from '../invoice/contactInfoOf';
import { MultiTicketingError } from '../ticketing/MultiTicketingError';
import { MultiTicketingService, type OrderResult, PaymentUrlNoPayment } from '../ticketing/MultiTicketingService';
import type { Outcome, SentOrder, UnpaidOrder } from './order';
import { orderStore } from './orderStore';
import { findRefusedLine } from './refusedLine';

/** An order that was sent longer ago has lost its chance. */
const timeToPay = { hours: 1 };

/** Owns every order: it writes it down, sends it until it is answered, and takes its tickets in. */
@Service(
  MultiTicketingService,
  initializeStore,
  Persistor,
  barcodeStore,
  multiTicketingStore,
  shoppingCartStore,
  orderStore,
)
export class Ordering {
  /** The ids of the orders whose answer is on its way. */
  private readonly underWay: string[] = [];

  constructor(
    private readonly ticketing: MultiTicketingService,
    private readonly store: AppStore,
    private readonly persistor: Persistor,
    private readonly barcodes: ReturnType<typeof barcodeStore>,
    private readonly multiTicketing: ReturnType<typeof multiTicketingStore>,
    private readonly cart: ReturnType<typeof shoppingCartStore>,
    private readonly orders: ReturnType<typeof orderStore>,
  ) {}

  /** Orders these lines of the cart. Where some of them are in an order without an answer, that one is sent again. */
  async place(lines: CartItem[]): Promise<Outcome> {
    const isInCart = (order: SentOrder) => order.lines.some(filterExpiredItems);
    const order = this.unanswered().find(isInCart) ?? (await this.writeDown(lines));
    return order ? this.send(order) : { state: 'failed', reason: 'notKept' };
  }

  /** For when the traveller comes back: the app was closed, or the line broken, before an answer came. */
  askAgain(): Promise<Outcome[]> {
    const lost = this.unanswered().filter(({ id }) => !this.underWay.includes(id));
    return Promise.all(lost.map((order) => this.send(order)));
  }

  private unanswered(): SentOrder[] {
    const state = this.store.getState();
    const sent = this.orders.selectors.sentOrders(state);
    const unwanted = sent.filter((order) => !isWanted(order, state));
    if (unwanted.length > 0) this.store.dispatch(this.orders.actions.forget(unwanted));
    return sent.filter((order) => !unwanted.includes(order));
  }

  private async writeDown(lines: CartItem[]): Promise<SentOrder | undefined> {
    const { actions, selectors } = this.orders;
    const state = this.store.getState();
    const { total } = calculateTotals(lines, state.barcodes.products);
    const giveUpAt = total === 0 ? undefined : DateTime.now().plus(timeToPay).toMillis();
    const order: SentOrder = { state: 'sent', id: uuidV4(), lines, total, giveUpAt };
    const open = [...selectors.sentOrders(state), ...selectors.unpaidOrders(state)];
    this.store.dispatch(actions.forget(state.orders.orders.filter((one) => !open.includes(one))));
    this.store.dispatch(actions.keep(order));
    if (await this.isInStorage('orders')) return order;
    this.store.dispatch(actions.forget([order]));
    return undefined;
  }

  private async send(order: SentOrder): Promise<Outcome> {
    this.underWay.push(order.id);
    try {
      const contactInfo = contactInfoOf(this.store.getState().invoice);
      return await this.takeIn(order, await this.ticketing.placeOrder(order, contactInfo));
    } catch (error) {
      return this.explain(order, error);
    } finally {
      this.underWay.splice(this.underWay.indexOf(order.id), 1);
    }
  }

  /** An order counts as answered once its tickets are in storage: they exist nowhere else. */
  private async takeIn(order: SentOrder, { amyyonTickets, paymentUri }: OrderResult): Promise<Outcome> {
    const { dispatch } = this.store;
    if (!this.isAwaited(order)) return { state: 'overtaken' };
    const reservations = getMultiTicketItems(order.lines).map(({ reservation }) => reservation);
    dispatch(this.barcodes.actions.addPurchases(amyyonTickets));
    dispatch(this.multiTicketing.actions.addReservations(reservations));
    if (!(await this.isInStorage('barcodes', 'multiTicketing'))) return { state: 'failed', reason: 'notKept' };
    if (!this.isAwaited(order)) return { state: 'overtaken' };

    dispatch(this.cart.actions.takeOut(order.lines));
    if (!paymentUri || paymentUri === PaymentUrlNoPayment) {
      dispatch(this.orders.actions.forget([order]));
      return { state: 'free' };
    }
    const ticketId = amyyonTickets[0]?.ticketId ?? reservations[0]?.id;
    const unpaid: UnpaidOrder = { ...order, state: 'unpaid', paymentPage: paymentUri, ticketId };
    dispatch(this.orders.actions.keep(unpaid));
    return unpaid;
  }

  /** Only a refusal is certain: after a failure of the back office the order may exist all the same. */
  private explain(order: SentOrder, error: unknown): Outcome {
    if (!(error instanceof MultiTicketingError)) Log.error(error, 'The answer to an order can not be read');
    if (!this.isAwaited(order)) return { state: 'overtaken' };
    if (!isRefusal(error)) return { state: 'failed', reason: 'unanswered' };
    this.store.dispatch(this.orders.actions.forget([order]));
    return { state: 'failed', reason: 'refused', error, line: findRefusedLine(order.lines, toPlainError(error).body) };
  }

  private isAwaited(order: SentOrder): boolean {
    return this.unanswered().some(({ id }) => id === order.id);
  }

  private async isInStorage(...members: (keyof RootState)[]): Promise<boolean> {
    try {
      await this.persistor.flush(...members);
      return true;
    } catch (error) {
      Log.error(error, 'Storage does not confirm an order');
      return false;
    }
  }
}

/** Not once it could no longer be paid, or the traveller has taken something of it out of the cart. */
function isWanted({ lines, giveUpAt = Infinity }: SentOrder, { shoppingCart }: RootState): boolean {
  if (DateTime.now().toMillis() > giveUpAt) return false;
  // A line whose time is up leaves the cart by itself.
  const held = lines.filter(filterExpiredItems);
  return !shoppingCart._persist.rehydrated || without(held, shoppingCart.items).length === 0;
}
