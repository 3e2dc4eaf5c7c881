import { DateTime } from 'luxon';

/** The shortest wait before a vehicle's position is asked for again, in milliseconds. */
const DefaultUpdateInterval = 15_000;

/** Has a vehicle's position updated when that is due, and from then on regularly. */
export class UpdateTimer {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly update: () => unknown) {}

  schedule(dueInMillis = 0): void {
    const wait = Math.max(dueInMillis, DefaultUpdateInterval);
    console.debug('Queueing refetch for', wait, DateTime.now().plus(wait).toISO());
    this.cancel();
    this.timer = setTimeout(() => {
      this.schedule();
      this.update();
    }, wait);
  }

  cancel(): void {
    clearTimeout(this.timer);
  }
}
