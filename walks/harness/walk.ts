import type { DateTime, DurationLike } from 'luxon';
import type { TestGateway } from '../../gateway/testGateway';
import { NativeSide } from './NativeSide';
import { PhoneTraveller } from './PhoneTraveller';
import { type PhoneSize, setPhoneSize, usualPhone } from './phoneScreen';

/** What environment.js has started. */
interface Surroundings {
  gateway: TestGateway;
  /** Begins on Monday 2 March 2026 at noon. */
  clock: { now(): DateTime; moveOn(duration: DurationLike): void };
}

interface Walk extends Surroundings {
  app: PhoneTraveller;
  /** Lets a warning, an error or a fault of a picture pass that is meant. */
  allowComplaint(complaint: RegExp): void;
}

declare const surroundings: Surroundings;

/**
 * A way through the whole app, on which a phone may find nothing to complain of.
 * One to a file, because the app's singletons live as long as the file.
 */
export function walk(name: string, steps: (walk: Walk) => Promise<void>, size: PhoneSize = usualPhone): void {
  test(name, async () => {
    setPhoneSize(size);
    const phone = new NativeSide();
    const allowed: RegExp[] = [];
    await steps({ ...surroundings, app: new PhoneTraveller(phone), allowComplaint: (one) => allowed.push(one) });

    phone.catchUp();
    expect([...phone.complaints].filter((complaint) => !allowed.some((one) => one.test(complaint)))).toEqual([]);
  });
}
