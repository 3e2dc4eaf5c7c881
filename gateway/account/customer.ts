import type { UserDTO } from '@/features/account/public/records/user';
import type { PasswordHash } from './password';

export interface Customer {
  id: string;
  person: UserDTO & { Email: string };
  /** Absent until the customer has chosen one on the account site. */
  password?: PasswordHash;
  failedLogins: number;
  /** Milliseconds since the epoch. */
  lockedUntil?: number;
  cards: { engravedId: string; name: string }[];
  products: Product[];
  optIns: string[];
}

/** A subscription on an OV-chipkaart. Amounts are in cents. */
export interface Product {
  id: string;
  code: string;
  description: string;
  /** "J" for a year subscription, "P" for travel on account, "W" for the rest of the web shop. */
  type: 'J' | 'P' | 'W';
  engravedId: string;
  /** By the month for travel on account, else for the whole product. */
  price: number;
  flex?: Flex;
}

export interface Flex {
  /** The part of a fare that isn't paid. */
  discount: number;
  /** Takes its place outside the rush hours of a workday. */
  offPeakDiscount?: number;
  /** The lines on which the customer is seen, by number, and on what part of the days. */
  lines: string[];
  travelChance: number;
  includesTrain: boolean;
  /** The month's costs above which the customer wants a push message; 0 for none. */
  notificationAmount: number;
}

export type FlexProduct = Product & { flex: Flex };

export function flexProductsOf({ products }: Customer): FlexProduct[] {
  return products.filter((product): product is FlexProduct => product.flex !== undefined);
}

export function fullNameOf({ person }: Customer): string {
  return [person.FirstName, person.Preposition, person.Surname].filter(Boolean).join(' ') || person.Email;
}
