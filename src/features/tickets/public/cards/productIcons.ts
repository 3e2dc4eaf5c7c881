/*
 * Picks the icon of a product's ticket by the product's id alone, and adds the stub colour and
 * icon size that only the night bus ticket gets.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { isGroupTicketProduct, isNightBusTicket, type Product } from '../records/product';

export function getTicketProductIcon({ id }: Product): IconComponent {
  if (isGroupTicketProduct(id)) return Icons.group;
  return isNightBusTicket(id) ? Icons.nightTicket : Icons.barcodeTicket;
}

/** The icon stub of a product's `SmallTicket`, to spread over it. */
export function iconStubOf(product: Product) {
  // For another product this is `false`, and spreading `false` adds no keys: only `icon` comes
  // back.
  const night = isNightBusTicket(product.id) && { ticketLeftStyle: styles.nightStub, iconStyle: styles.nightIcon };
  return { icon: getTicketProductIcon(product), ...night };
}

const styles = StyleSheet.create({
  nightStub: { backgroundColor: Colors.squidInk },
  nightIcon: { width: 60, height: 60 },
});
