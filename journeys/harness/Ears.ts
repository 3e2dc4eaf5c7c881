import { expect, type Page } from '@playwright/test';

type ListeningWindow = Window & { heard: string[] };

/** What a screen reader says by itself: the name of whatever gets the focus, and live regions that change. */
export class Ears {
  private constructor(private readonly page: Page) {}

  /** For a page that is still to be opened. */
  static async listenTo(page: Page): Promise<Ears> {
    await page.addInitScript(listen);
    return new Ears(page);
  }

  /** Once, since it was last asked for. */
  async hears(text: string): Promise<void> {
    const lines = () => this.page.evaluate(() => (window as unknown as ListeningWindow).heard);
    await expect.poll(async () => (await lines()).filter((line) => line.includes(text)), 'said once').toHaveLength(1);
    await this.page.evaluate((wanted) => {
      const { heard } = window as unknown as ListeningWindow;
      heard.splice(0, heard.length, ...heard.filter((line) => !line.includes(wanted)));
    }, text);
  }
}

/** Runs in the page. */
function listen(): void {
  const { heard } = Object.assign(window, { heard: [] as string[] });
  const say = (element: Element) => {
    const text = element.getAttribute('aria-label') ?? element.textContent?.trim();
    if (text) heard.push(text);
  };

  document.addEventListener('focusin', ({ target }) => say(target as Element));
  const watch = new MutationObserver((changes) => {
    const regions = new Set<Element>();
    for (const { target, addedNodes } of changes) {
      const holder = target instanceof Element ? target : target.parentElement;
      const region = holder?.closest('[role=alert], [role=status], [aria-live]');
      if (region) regions.add(region);
      for (const added of addedNodes) {
        if (!(added instanceof Element)) continue;
        // Of the regions that appear with their text, browsers tell alerts only.
        if (added.matches('[role=alert]')) regions.add(added);
        for (const alert of added.querySelectorAll('[role=alert]')) regions.add(alert);
      }
    }
    for (const region of regions) if (region.isConnected) say(region);
  });
  watch.observe(document, { subtree: true, childList: true, characterData: true });
}
