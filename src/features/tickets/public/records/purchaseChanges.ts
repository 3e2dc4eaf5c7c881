/*
 * Guards the step from one version of a purchase to the next. The assertion first looks for a
 * forbidden change and throws on it, and logs the step only when there is none. The search goes
 * from general to particular: ids, then payment, then the dates of the state, then the tickets,
 * and stops at the first objection. Nothing here alters either version.
 */
import type { DateTime } from 'luxon';
import { Log } from '@/app/log/Log';
import type { ActivatedPurchase, AnyPurchase, PaidPurchase, UnactivatedPurchase } from './purchase';
import {
  isActivatedPurchase,
  isFailedPurchase,
  isPendingPurchase,
  isSuccessfulPurchase,
  isUnactivatedPurchase,
} from './purchasePredicates';

export function assertUpdatedPurchaseHasOnlyExpectedChanges(current: AnyPurchase, updated: AnyPurchase): void {
  const objection = findForbiddenChange(current, updated);
  if (objection) throw new Error(objection);
  logChange(current, updated);
}

/** A new version never takes back what the traveller already has. Tells the first rule that this one breaks. */
export function findForbiddenChange(current: AnyPurchase, updated: AnyPurchase): string | undefined {
  if (current.id !== updated.id) return `Purchase id changed from ${current.id} to ${updated.id}`;
  // A current version with an empty `productId` may still get one; once filled in, it is fixed.
  if (current.productId && current.productId !== updated.productId) {
    return `Purchase product changed from ${current.productId} to ${updated.productId}`;
  }
  // A pending or failed purchase has given the traveller no ticket yet, so any state may follow
  // it, as long as the ids above agree.
  if (!isSuccessfulPurchase(current)) return undefined;
  if (!isSuccessfulPurchase(updated)) {
    return `Purchase payment changed from ${current.paymentStatus} to ${updated.paymentStatus}`;
  }
  const ofDates = isActivatedPurchase(current)
    ? changeOfActivated(current, updated)
    : changeOfUnactivated(current, updated);
  // The tickets are compared only if the dates raise no objection, and also when the purchase has
  // just been activated.
  return ofDates ?? changeOfTickets(current, updated);
}

function changeOfActivated(current: ActivatedPurchase, updated: PaidPurchase): string | undefined {
  if (!isActivatedPurchase(updated)) return 'Purchase was activated but updated purchase is not';
  // `expiresOn` follows from the product's validity, so a version whose product has another
  // validity is refused even when `validFrom` is the same.
  return (
    changeOfDate('validFrom', current.validFrom, updated.validFrom) ??
    changeOfDate('expiresOn', current.expiresOn, updated.expiresOn)
  );
}

function changeOfUnactivated(current: UnactivatedPurchase, updated: PaidPurchase): string | undefined {
  // Activation is the one change of state allowed here. The dates are skipped then, because an
  // activated purchase has no `activateBefore` to compare.
  if (!isUnactivatedPurchase(updated)) return undefined;
  return (
    changeOfDate('purchaseDate', current.purchaseDate, updated.purchaseDate) ??
    changeOfDate('activateBefore', current.activateBefore, updated.activateBefore)
  );
}

function changeOfDate(name: string, current: DateTime, updated: DateTime): string | undefined {
  // Compares moments, not notations: 12:00+02:00 equals 10:00Z. An invalid date gives `NaN`, which
  // differs even from itself, so it counts as a change.
  if (current.toMillis() === updated.toMillis()) return undefined;
  return `Purchase ${name} does not match; current: ${current.toISO()}, updated: ${updated.toISO()}`;
}

function changeOfTickets({ tickets: current }: PaidPurchase, { tickets: updated }: PaidPurchase): string | undefined {
  if (current.length !== updated.length) {
    return `Purchase number of tickets does not match; current ${current.length}, updated: ${updated.length}`;
  }
  for (const field of ['id', 'serviceId'] as const) {
    // Both lists were sorted by id when their purchases were made, so the order in which the
    // tickets arrived makes no difference. Tickets a and b give "a, b" on either side, and the
    // same text serves in the message.
    const [before, after] = [current, updated].map((tickets) => tickets.map((ticket) => ticket[field]).join(', '));
    if (before !== after) return `Purchase ticket ${field}s do not match; current ${before}, updated: ${after}`;
  }
  return undefined;
}

function logChange(current: AnyPurchase, updated: AnyPurchase): void {
  const { id } = updated;
  // The facts for the log are picked one by one, which keeps the tickets with their barcodes out
  // of it.
  if (isUnactivatedPurchase(current) && isActivatedPurchase(updated)) {
    const { validFrom, expiresOn } = updated;
    Log.info('Purchase upgraded from unactivated to activated {PurchaseId}: {UpdatedPurchase}', id, {
      validFrom,
      expiresOn,
    });
  }
  // From here on only the outcome of a pending payment is logged; a purchase that is still pending
  // matches no branch and logs nothing.
  if (!isPendingPurchase(current)) return;

  if (isFailedPurchase(updated)) {
    Log.info('Purchase downgraded from pending to failed {PurchaseId.id}', id);
  } else if (isUnactivatedPurchase(updated)) {
    const { purchaseDate, activateBefore, tickets } = updated;
    const facts = { serviceId: tickets[0].serviceId, purchaseDate, activateBefore };
    Log.info('Purchase upgraded from pending to successful and not activated {PurchaseId}', id, facts);
  } else if (isActivatedPurchase(updated)) {
    const { validFrom, expiresOn, tickets } = updated;
    const facts = { serviceId: tickets[0].serviceId, validFrom, expiresOn };
    Log.info('Purchase upgraded from pending to successful and activated {PurchaseId}: {UpdatedPurchase}', id, facts);
  }
}
