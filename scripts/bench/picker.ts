import { chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const searchTexts = ['sta', 'linden', 'museum', 'veer', 'laan', 'station', 'plein', 'centraal'];

/** From the answer to a search until the picker has drawn the places that were found. */
export async function measure() {
  const gateway = await startTestGateway({ webRoot: process.env.WEB_ROOT ?? webRoot });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await storeBeforehand(page, pastOnboarding);
    await page.goto(gateway.url);
    await page.getByTestId('route-location-to').click();
    await page.evaluate(noteWhatIsDrawn);
    const millis: number[] = [];
    for (const text of searchTexts) millis.push(await search(page, text));
    return [{ name: 'Showing found places after the answer', value: median(millis), unit: 'ms', limit: 50 }];
  } finally {
    await browser.close();
    await gateway.close();
  }
}

async function search(page: Page, text: string): Promise<number> {
  const answer = page.waitForResponse((response) => response.request().postData()?.includes(`"${text}"`) ?? false);
  await page.getByTestId('text-input').filter({ visible: true }).fill(text);
  await (await answer).finished();
  await page.waitForTimeout(300);
  return page.evaluate(() => {
    const answers = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('/getLocations'));
    const { responseEnd } = answers.at(-1) as PerformanceResourceTiming;
    return (window as unknown as { drawnAt: number[] }).drawnAt.find((moment) => moment > responseEnd)! - responseEnd;
  });
}

/** Runs in the page. */
function noteWhatIsDrawn(): void {
  const drawnAt: number[] = [];
  Object.assign(window, { drawnAt });
  const observer = new MutationObserver(() => {
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => drawnAt.push(performance.now());
      port2.postMessage(undefined);
    });
  });
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
}
