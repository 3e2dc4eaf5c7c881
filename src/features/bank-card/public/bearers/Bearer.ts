import { DateTime } from 'luxon';

export const bearerTypes = ['card', 'phone', 'watch', 'other'] as const;
export type BearerType = (typeof bearerTypes)[number];

/** Keys of `PreRedesignColors`. */
export const bearerColors = [
  'skyBlue',
  'deepOcean',
  'successGreen',
  'bloodOrange',
  'attentionOrange',
  'alertYellow',
] as const;
export type BearerColor = (typeof bearerColors)[number];

export interface PlainBearer extends Omit<Bearer, 'addedDate'> {
  addedDate: string | null;
}

/** A bank card, or a phone or watch that holds one. The back office knows nothing of it but its `xBot`. */
export class Bearer {
  constructor(
    /** Opens the card's whole travel history: a secret. */
    readonly xBot: string,
    readonly name: string,
    readonly type: BearerType,
    readonly color: BearerColor,
    readonly addedDate: DateTime = DateTime.now(),
  ) {}

  /** Nothing is validated: a date that can't be read becomes an invalid one. */
  static dangerouslyFromPlain({ xBot, name, type, color, addedDate }: PlainBearer | Bearer): Bearer {
    return new Bearer(xBot, name, type, color, DateTime.fromISO(String(addedDate)));
  }
}
