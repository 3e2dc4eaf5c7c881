import { expect, type Locator, type Page } from '@playwright/test';
import { accessibilityFaults } from './accessibilityFaults';

interface Point {
  x: number;
  y: number;
}

/** The app as the traveller of a journey handles it: by what stands on the screen. */
export class Traveller {
  constructor(
    readonly page: Page,
    private readonly address: string,
    private readonly screenshotPath: (name: string) => string,
  ) {}

  async open(path = ''): Promise<void> {
    await this.page.goto(`${this.address}/${path}`);
    await expect(this.page.locator('#splash')).toHaveCount(0);
  }

  /** Closes the page at once, as when the phone ends the app, and opens it again. */
  async restart(path = ''): Promise<void> {
    await this.page.goto('about:blank');
    await this.open(path);
  }

  /** The app goes to the background, as when the phone is locked, and comes back. */
  async lookAwayAndBack(): Promise<void> {
    for (const visibility of ['hidden', 'visible']) {
      await this.page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, visibility);
    }
  }

  async press(name: string | RegExp): Promise<void> {
    await this.control(name).click();
  }

  /** Goes on with the Tab key to the control of this name. */
  async tabTo(name: string | RegExp): Promise<void> {
    const control = this.control(name);
    await control.waitFor();
    for (let presses = 0; presses < 50; presses++) {
      await this.page.keyboard.press('Tab');
      if (await control.evaluate((element) => element === document.activeElement)) return;
    }
    throw new Error(`The Tab key does not lead to ${name}`);
  }

  async pressByKeyboard(name: string | RegExp): Promise<void> {
    await this.tabTo(name);
    await this.page.keyboard.press('Enter');
  }

  /** Into the field that has the keyboard, or is about to have it. */
  async types(text: string): Promise<void> {
    await this.page.locator('input:focus').waitFor();
    await this.page.keyboard.type(text);
  }

  /** In the planner form: opens the picker, types the name and takes the first place of that name. */
  async pickPlace(row: 'from' | 'via' | 'to', name: string): Promise<void> {
    await this.page.getByTestId(`route-location-${row}`).filter({ visible: true }).click();
    await this.findsPlace(name);
    await expect(this.page.getByTestId(`route-location-${row}`).filter({ visible: true })).toContainText(name);
  }

  /** In an open picker: types the name and takes the first place of that name. */
  async findsPlace(name: string): Promise<void> {
    await this.page.getByTestId('text-input').filter({ visible: true }).fill(name);
    // The places that were offered before stay until there are results.
    await expect(this.page.getByTestId('regular-picker-locations')).toHaveCount(0);
    await this.page
      .getByTestId(/^picker-location-/)
      .filter({ hasText: name, visible: true })
      .first()
      .click();
  }

  /** From the planner form. */
  async plansTo(destination: string): Promise<void> {
    await this.pickPlace('to', destination);
    await this.press(/^Plan (je reis|your trip)$/);
  }

  /** With the mouse, from one point of the window to another. */
  async drags(from: Point, to: Point): Promise<void> {
    const { mouse } = this.page;
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(to.x, to.y, { steps: 8 });
    await mouse.up();
  }

  /** Reads an alert that has one button, and closes it. */
  async isTold(text: string): Promise<void> {
    const alert = this.page.getByRole('alertdialog');
    await expect(alert).toContainText(text);
    await alert.getByRole('button').click();
  }

  async answersAlert(text: string | RegExp, answer: string | RegExp): Promise<void> {
    const alert = this.page.getByRole('alertdialog').filter({ hasText: text });
    await alert.getByRole('button', { name: answer }).click();
  }

  /** From anywhere with the tab bar in view, while developer mode is off. */
  async opensDeveloperMenu(): Promise<void> {
    await this.press(/^(Meer|More), tab/);
    await this.page.getByRole('heading', { name: /^(Reisinformatie|Travel information)$/ }).click({ clickCount: 7 });
    await this.press('Developer menu');
  }

  async seesJourneys(): Promise<void> {
    await expect(this.page.getByTestId('trip-summary-btn').first()).toBeVisible();
  }

  async sees(text: string | RegExp): Promise<void> {
    await expect(this.page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }

  async doesNotSee(text: string | RegExp): Promise<void> {
    await expect(this.page.getByText(text).filter({ visible: true })).toHaveCount(0);
  }

  private control(name: string | RegExp): Locator {
    const controls = (['button', 'tab', 'link', 'spinbutton'] as const).map((role) =>
      this.page.getByRole(role, { name }),
    );
    return controls
      .reduce((all, more) => all.or(more))
      .filter({ visible: true })
      .first();
  }

  /** Kept in build/journeys, to be looked at. What is pictured has to pass axe, once it has come to rest. */
  async takesPicture(name: string): Promise<void> {
    await this.page.screenshot({ path: this.screenshotPath(name) });
    await expect.poll(() => accessibilityFaults(this.page), `accessibility of "${name}"`).toEqual([]);
  }
}
