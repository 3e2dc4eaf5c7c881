import type { Page } from '@playwright/test';

type WaitingWindow = Window & { skipWaits(longestMillis: number): void };

/** Lets a journey skip what the app waits for: the pause before another try, the time-out of a request. */
export class Waits {
  constructor(private readonly page: Page) {}

  async install(): Promise<void> {
    await this.page.addInitScript(keepTimers);
  }

  /** Ends the running timers of a second or more, up to those of this length. */
  async skip(longestMillis: number): Promise<void> {
    await this.page.evaluate((millis) => (window as unknown as WaitingWindow).skipWaits(millis), longestMillis);
  }
}

/** Runs in the page. */
function keepTimers(): void {
  const page = window as unknown as WaitingWindow;
  const { setTimeout, clearTimeout } = page;
  const timers = new Map<number | undefined, { millis: number; end(): void }>();

  page.clearTimeout = (id) => {
    timers.delete(id);
    clearTimeout(id);
  };
  page.setTimeout = (act, millis = 0, ...values) => {
    if (millis < 1000 || typeof act === 'string') return setTimeout(act, millis, ...values);
    const end = () => {
      page.clearTimeout(id);
      act(...values);
    };
    const id = setTimeout(end, millis);
    timers.set(id, { millis, end });
    return id;
  };
  page.skipWaits = (longestMillis) => {
    for (const id of [...timers.keys()]) {
      const timer = timers.get(id);
      if (timer && timer.millis <= longestMillis) timer.end();
    }
  };
}
