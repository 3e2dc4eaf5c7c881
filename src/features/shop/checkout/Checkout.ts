import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { type AppStore, initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { multiTicketingStore } from '../public/attractions/multiTicketingStore';
import { type CartItem, getMultiTicketItems } from '../public/cart/cartItem';
import { shoppingCartStore } from '../public/cart/shoppingCartStore';
import type { InvoiceContactInfo, InvoiceState } from '../public/invoice/invoiceStore';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';

/** Takes the lines of the cart to an order, and the order's tickets to the slices that keep them. */
@Service(MultiTicketingService, initializeStore, Persistor, barcodeStore, multiTicketingStore, shoppingCartStore)
export class Checkout {
  constructor(
    private readonly ticketing: MultiTicketingService,
    private readonly store: AppStore,
    private readonly persistor: Persistor,
    private readonly barcodes: ReturnType<typeof barcodeStore>,
    private readonly multiTicketing: ReturnType<typeof multiTicketingStore>,
    private readonly cart: ReturnType<typeof shoppingCartStore>,
  ) {}

  /** Resolves with the address of the payment page. */
  async placeOrder(items: CartItem[]): Promise<string | undefined> {
    const { dispatch, getState } = this.store;
    const { amyyonTickets, paymentUri } = await this.ticketing.placeOrder(items, contactInfoOf(getState().invoice));
    const reservations = getMultiTicketItems(items).map(({ reservation }) => reservation);
    dispatch(this.barcodes.actions.addPurchases(amyyonTickets));
    dispatch(this.multiTicketing.actions.addReservations(reservations));
    dispatch(this.cart.actions.emptyCart(items));
    return paymentUri;
  }

  /** Whether closing the app now would neither lose a ticket nor bring back a cart that has been ordered. */
  async isAllInStorage(): Promise<boolean> {
    try {
      await this.persistor.flush('barcodes', 'multiTicketing', 'shoppingCart');
      return true;
    } catch (error) {
      Log.error(error, 'Storage does not confirm the tickets');
      return false;
    }
  }
}

function contactInfoOf({ isInvoiceWanted, isInvoiceToName, contactInfo }: InvoiceState): InvoiceContactInfo {
  if (!isInvoiceWanted) return {};
  return isInvoiceToName ? contactInfo : { email: contactInfo.email };
}
