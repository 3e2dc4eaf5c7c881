import { DateTime, Settings } from 'luxon';

/** An answer's `Date`, and between which readings of the phone's clock the gateway wrote it. */
interface DatedAnswer {
  date: number;
  askedAt: number;
  answeredAt: number;
}

/** Nobody notices a few seconds, and a clock that followed every answer would never stand still. */
const harmlessMillis = 10_000;

/** How far the gateway's clock is ahead of the phone's. */
let aheadMillis = 0;
let tellDifference = (_: number) => {};

/**
 * From now on `DateTime.now()` gives the gateway's time, so that a ticket, a hold or a departure runs as long as it
 * should on a phone whose clock is wrong. `new Date()` still reads the phone's clock.
 */
export function followGatewayClock(onDifference: (aheadMillis: number) => void): void {
  Settings.now = () => Date.now() + aheadMillis;
  tellDifference = onDifference;
}

export function setClockDifference(millis: number): void {
  aheadMillis = millis;
}

/** Only for an answer that the gateway has just written: see `fetchWithin`. */
export function compareClocks(answer: Response, askedAt: number): void {
  const date = DateTime.fromHTTP(answer.headers.get('Date') ?? '');
  if (!date.isValid) return;
  const found = findDifference(aheadMillis, { date: date.toMillis(), askedAt, answeredAt: Date.now() });
  if (found !== aheadMillis) tellDifference(found);
}

/** The known difference stays for as long as the answer allows for it, however long that was under way. */
export function findDifference(known: number, { date, askedAt, answeredAt }: DatedAnswer): number {
  const least = date - answeredAt;
  const most = date + 999 - askedAt;
  const isPossible = known >= least - harmlessMillis && known <= most + harmlessMillis;
  return isPossible ? known : Math.round((least + most) / 2);
}

/** When the phone's own clock will show this moment: for what the phone itself is to do then. */
export function toPhoneMillis(moment: DateTime): number {
  return moment.toMillis() - aheadMillis;
}
