import { type CartItem, getMultiTicketItems, getVelunoItems } from '../cart/cartItem';

/** Where the back office says which line it turns an order down for: the list of the request, and the place in it. */
interface RefusalDto {
  refusedLine?: { list: 'amyyonOrderLines' | 'globalResellerOrderLines'; position: number };
}

export function findRefusedLine(lines: CartItem[], body: unknown): CartItem | undefined {
  const { refusedLine } = (body ?? {}) as RefusalDto;
  if (!refusedLine) return undefined;
  const ofList = refusedLine.list === 'amyyonOrderLines' ? getVelunoItems(lines) : getMultiTicketItems(lines);
  return ofList[refusedLine.position];
}
