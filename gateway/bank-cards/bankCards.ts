import type { TransitMode } from '../city/network/line';

/** A journey out and back on one line, made every week. */
export interface Outing {
  /** From 1 for Monday to 7 for Sunday. */
  weekdays: number[];
  mode: TransitMode;
  /** The hours from which the traveller goes out and comes back. */
  hours: [out: number, back: number];
  mishap?: 'missed check-in' | 'missed check-out' | 'unpaid';
}

export interface BankCard {
  xBot: string;
  /** On the bank statement, with the payment for the latest day of the first outing. */
  referenceCode: string;
  /** That payment, which is what the two trips cost. */
  amountInCents: number;
  outings: Outing[];
  /** The card's last trips are this many days old. */
  restDays: number;
  /** The back office refuses to link it. */
  isBlocked?: boolean;
}

const workdays = [1, 2, 3, 4, 5];

export const bankCards = {
  /** Four weeks of its trips fill three pages. */
  commuter: {
    xBot: 'x7f3a9c1e5b2d4086a1c',
    referenceCode: 'NLOV7K2M9Q4T8W1B5D',
    amountInCents: 346,
    outings: [
      { weekdays: workdays, mode: 'Tram', hours: [8, 17] },
      { weekdays: [6], mode: 'Metro', hours: [11, 15] },
    ],
    restDays: 1,
  },
  inDebt: {
    xBot: 'x2b8e6d0f4a7c3951d7e',
    referenceCode: 'NLOV3D6E9B2T5X8R1C',
    amountInCents: 368,
    outings: [
      { weekdays: [2, 4], mode: 'Bus', hours: [9, 16] },
      { weekdays: [7], mode: 'Metro', hours: [13, 21], mishap: 'unpaid' },
    ],
    restDays: 1,
  },
  forgetful: {
    xBot: 'x9c4d1a7e3f8b6205c3b',
    referenceCode: 'NLOV5M1S8C4K7N2P6G',
    amountInCents: 464,
    outings: [
      { weekdays: [1, 3], mode: 'Metro', hours: [7, 18] },
      { weekdays: [5], mode: 'Tram', hours: [19, 22], mishap: 'missed check-out' },
      { weekdays: [6], mode: 'Bus', hours: [10, 14], mishap: 'missed check-in' },
    ],
    restDays: 1,
  },
  unused: {
    xBot: 'x5e0b7c2a9d6f1384e9a',
    referenceCode: 'NLOV0L4E8E2G6Z3V7H',
    amountInCents: 480,
    outings: [{ weekdays: [3], mode: 'Bus', hours: [10, 12] }],
    restDays: 200,
  },
  blocked: {
    xBot: 'x1d6f8b3c0e5a7249f2d',
    referenceCode: 'NLOV9B3L7K1D5S8F2J',
    amountInCents: 500,
    outings: [],
    restDays: 1,
    isBlocked: true,
  },
} satisfies Record<string, BankCard>;

/** The app sends an id in capitals to some paths, and as it was given out to others. */
export function findCard(xBot: string): BankCard | undefined {
  return Object.values(bankCards).find((card) => card.xBot === xBot.toLowerCase());
}
