import { getBarcodeProductName } from '@/features/tickets/public/cards/productNames';
import type { Product } from '@/features/tickets/public/records/product';
import { type CartItem, TicketKind } from '../public/cart/cartItem';

/** What a line of the cart is called there: by its attraction, or by its ticket. */
export function nameOfLine(line: CartItem, products: Product[]): string {
  if (line.kind === TicketKind.itemMultiTicket) return line.reservation.product.name;
  const product = products.find(({ id }) => id === line.productId);
  return product ? getBarcodeProductName(product) : '';
}
