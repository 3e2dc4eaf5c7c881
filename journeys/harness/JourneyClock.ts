import type { Page } from '@playwright/test';
import { DateTime, Duration, type DurationLike } from 'luxon';
import type { Clock } from '../../gateway/office';

/** One moment for app and gateway. It goes on by itself, and can be moved on. */
export class JourneyClock implements Clock {
  private offsetMillis: number;
  private phoneOffsetMillis: number;

  constructor(
    start: string,
    private readonly page: Page,
  ) {
    this.offsetMillis = DateTime.fromISO(start, { zone: 'Europe/Brussels' }).toMillis() - Date.now();
    this.phoneOffsetMillis = this.offsetMillis;
  }

  now(): DateTime {
    return DateTime.fromMillis(Date.now() + this.offsetMillis, { zone: 'Europe/Brussels' });
  }

  async install(): Promise<void> {
    // In the bench, tsx wraps the functions below in a helper of its own, which the page lacks.
    await this.page.addInitScript('window.__name = (value) => value');
    await this.page.addInitScript(shiftBrowserClock, this.offsetMillis);
  }

  async moveOn(duration: DurationLike): Promise<void> {
    const millis = DateTime.now().plus(duration).diffNow().toMillis();
    // The phone first: it must not hear a later time from the gateway than its own, and think that it is slow.
    await this.setPhone(this.phoneOffsetMillis + millis);
    this.offsetMillis += millis;
  }

  /** Someone sets the phone's clock wrong, by so much ahead of the gateway's, or right again. */
  async setPhoneAhead(duration: DurationLike): Promise<void> {
    await this.setPhone(this.offsetMillis + Duration.fromDurationLike(duration).toMillis());
  }

  private async setPhone(offsetMillis: number): Promise<void> {
    this.phoneOffsetMillis = offsetMillis;
    await this.page.addInitScript(shiftBrowserClock, offsetMillis);
    await this.page.evaluate(shiftBrowserClock, offsetMillis);
  }
}

/** Runs in the page. Timers keep their pace; only the time of day is another. */
function shiftBrowserClock(offsetMillis: number): void {
  const page = window as unknown as { RealDate?: DateConstructor };
  page.RealDate ??= Date;
  const RealDate = page.RealDate;
  const now = () => RealDate.now() + offsetMillis;
  window.Date = new Proxy(RealDate, {
    construct: (target, values) => (values.length > 0 ? Reflect.construct(target, values) : new target(now())),
    apply: () => new RealDate(now()).toString(),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
