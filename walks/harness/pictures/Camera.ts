import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { PlacedView } from './layOut';
import { lookForFaults } from './lookForFaults';
import type { PhoneScreen } from './PlainView';
import { toHtml } from './toHtml';

const gap = 12;
const mostParts = 4;

/** Takes pictures of placed views. What has to be scrolled into view stands beside the first part. */
export class Camera {
  private browser?: Browser;
  private page?: Page;

  /** Answers what is wrong with the picture. */
  async takePicture(windows: PlacedView[], screen: PhoneScreen, path: string): Promise<string[]> {
    const { width, height } = screen;
    this.page ??= await this.openPage((width + gap) * mostParts, height);
    await this.page.setContent(toHtml(windows, screen));
    await this.page.evaluate('window.__name = (value) => value'); // tsx wraps the functions below in such a helper.
    const parts = await this.page.evaluate(scrollThrough, mostParts);
    const faults = await this.page.evaluate(lookForFaults);
    mkdirSync(dirname(path), { recursive: true });
    await this.page.screenshot({ path, clip: { x: 0, y: 0, width: parts * (width + gap) - gap, height } });
    return faults;
  }

  async close(): Promise<void> {
    await this.browser?.close();
  }

  private async openPage(width: number, height: number): Promise<Page> {
    this.browser = await chromium.launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--disable-gpu', '--disable-background-networking', '--disable-component-update'],
    });
    return this.browser.newPage({ viewport: { width, height } });
  }
}

/** Runs in the browser: puts a copy of the phone beside the first for each further part of the list in front. */
function scrollThrough(mostParts: number): number {
  const phone = document.querySelector('.phone')!;
  const { width, height } = phone.getBoundingClientRect();
  const inFront = document.elementsFromPoint(width / 2, height * 0.75);
  const lists = [...phone.querySelectorAll('[data-scroll=y]')];
  const screenOf = (view?: Element) => view?.closest('[data-type=RNSScreen], [data-type=window]');
  const isLong = (view: Element) => view.scrollHeight > view.clientHeight + 8;
  const list = inFront.find((view) => lists.includes(view) && isLong(view) && screenOf(view) === screenOf(inFront[0]));
  if (!list) return 1;

  const step = list.clientHeight * 0.85;
  const parts = Math.min(mostParts, 1 + Math.ceil((list.scrollHeight - list.clientHeight) / step));
  for (let part = 1; part < parts; part++) {
    const copy = phone.cloneNode(true) as Element;
    document.body.append(copy);
    copy.querySelectorAll('[data-scroll=y]')[lists.indexOf(list)]!.scrollTop = part * step;
  }
  return parts;
}
