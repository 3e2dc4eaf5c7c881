/*
 * Flips a direction: 'Outbound' gives 'Inbound', and anything else gives 'Outbound'.
 */
import type { Direction } from '@/app/travel-information/line';

export function getOtherDirection(direction: Direction): Direction {
  return direction === 'Outbound' ? 'Inbound' : 'Outbound';
}
