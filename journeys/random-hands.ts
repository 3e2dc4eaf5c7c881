import { createRandom, type Random } from '../gateway/city/random';
import { openAccount } from './harness/account';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

// Not part of `npm test`: what it meets depends on timing, so it finds faults but proves nothing. `npm run hands` runs
// it; a fault that it finds gets a test of its own.

const seed = process.env.SEED ?? String(Date.now());
const seconds = Number(process.env.SECONDS_EACH ?? 60);
const beginnings = ['', 'departures', 'map', 'tickets/travel', 'tickets/attraction', 'menu', 'menu/mijn-Veluno'];
const typed = ['zoo', 'tram 5', 'Centraal', '12', '', '%\\"<(', 'kim@post.example'];
const controlRoles = ['button', 'tab', 'link', 'checkbox', 'radio', 'switch', 'menuitem', 'option', 'slider'];

test.use({ geolocation: { latitude: 52.3796, longitude: 4.8975 }, permissions: ['geolocation'] });

for (const path of beginnings) {
  test(`random hands raise no error, beginning at /${path}`, async ({ app, page, lookout }) => {
    test.setTimeout((seconds + 120) * 1000);
    page.context().on('page', (opened) => opened.close());
    page.on('filechooser', () => {});
    await openAccount(app);
    await app.open(path);

    const random = createRandom(`${seed}/${path}`);
    const steps: string[] = [];
    const end = Date.now() + seconds * 1000;
    while (Date.now() < end && lookout.crashes.length === 0) {
      steps.push(await doSomething(app, random));
      await page.waitForTimeout(random.pick([0, 30, 150, 400]));
    }
    await app.takesPicture('end');
    console.log(`/${path}: ${steps.length} steps, ${new Set(steps).size} different ones`);
    expect(lookout.crashes, `With SEED=${seed}, after:\n${steps.slice(-12).join('\n')}`).toEqual([]);
  });
}

async function doSomething(app: Traveller, random: Random): Promise<string> {
  const { page } = app;
  if (page.url() === 'about:blank' || random.chance(0.01)) {
    // A step back that is still under way interrupts it.
    await app.restart(random.pick(beginnings)).catch(() => {});
    return 'restart';
  }
  if (random.chance(0.06)) {
    // With a modal open, the step that Playwright waits for is called off.
    await page.goBack({ timeout: 1000 }).catch(() => {});
    return 'back';
  }
  if (random.chance(0.12)) {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, random.pick([-500, 500, 900]));
    return 'scroll';
  }

  const controls = await page.evaluate(findReachableControls, controlRoles).catch(() => []);
  if (controls.length === 0) {
    await page.keyboard.press('Escape');
    return 'escape';
  }
  const tabs = controls.filter(({ name }) => name.includes(', tab'));
  const others = controls.filter((control) => !tabs.includes(control));
  // The tab bar is nearly always there, and would keep the hands from going deep.
  const { x, y, name, isField } = random.pick(others.length > 0 && random.chance(0.9) ? others : controls);
  const clickCount = random.chance(0.2) ? 2 : 1;
  await page.mouse.click(x, y, { clickCount });
  if (isField) await page.keyboard.type(random.pick(typed));
  return `${clickCount} × ${name}`;
}

/** Runs in the page: the controls that a finger would hit. */
function findReachableControls(roles: string[]) {
  const selector = ['button', 'a[href]', 'input', ...roles.map((role) => `[role=${role}]`)].join();
  return [...document.querySelectorAll<HTMLElement>(selector)].flatMap((control) => {
    const { left, top, width, height } = control.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    if (width === 0 || !control.contains(document.elementFromPoint(x, y))) return [];
    const name = (control.ariaLabel || control.textContent).replace(/\s+/g, ' ').slice(0, 60);
    return [{ x, y, name, isField: control instanceof HTMLInputElement }];
  });
}
