import { createRandom } from '../city/random';

/** What is on an OV-chipkaart, in cents. A number that ends in 0000 was never issued, and has none. */
export function cardBalance(engravedId: string): number | undefined {
  if (!/^3528\d{12}$/.test(engravedId) || engravedId.endsWith('0000')) return undefined;
  return createRandom(`balance/${engravedId}`).whole(150, 4800);
}
