import type { DateTime, DurationLike } from 'luxon';
import type { TestGateway } from '../../gateway/testGateway';
import { NativeSide } from './NativeSide';
import { PhoneTraveller } from './PhoneTraveller';

/** What environment.js has started. */
interface Surroundings {
  gateway: TestGateway;
  /** Begins on Monday 2 March 2026 at noon. */
  clock: { now(): DateTime; moveOn(duration: DurationLike): void };
}

interface Walk extends Surroundings {
  app: PhoneTraveller;
  /** Lets a warning or error pass that the walk brings about on purpose. */
  allowComplaint(complaint: RegExp): void;
}

declare const surroundings: Surroundings;

/**
 * A way through the whole app, on which a phone may find nothing to complain of.
 * One to a file, because the app's singletons live as long as the file.
 */
export function walk(name: string, steps: (walk: Walk) => Promise<void>): void {
  test(name, async () => {
    const phone = new NativeSide();
    const allowed: RegExp[] = [];
    await steps({ ...surroundings, app: new PhoneTraveller(phone), allowComplaint: (one) => allowed.push(one) });

    phone.catchUp();
    expect([...phone.complaints].filter((complaint) => !allowed.some((one) => one.test(complaint)))).toEqual([]);
  });
}
