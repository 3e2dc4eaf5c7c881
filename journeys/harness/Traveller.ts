import { expect, type Page } from '@playwright/test';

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

  async press(name: string | RegExp): Promise<void> {
    const control = this.page.getByRole('button', { name }).or(this.page.getByRole('tab', { name }));
    await control.or(this.page.getByRole('link', { name })).filter({ visible: true }).first().click();
  }

  /** In the planner form: opens the picker, types the name and takes the first place of that name. */
  async pickPlace(row: 'from' | 'to', name: string): Promise<void> {
    await this.page.getByTestId(`route-location-${row}`).filter({ visible: true }).click();
    await this.page.getByTestId('text-input').filter({ visible: true }).fill(name);
    await this.page.locator('[data-testid^="picker-location-"]').filter({ hasText: name }).first().click();
    await expect(this.page.getByTestId(`route-location-${row}`).filter({ visible: true })).toContainText(name);
  }

  async sees(text: string | RegExp): Promise<void> {
    await expect(this.page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }

  async doesNotSee(text: string | RegExp): Promise<void> {
    await expect(this.page.getByText(text).filter({ visible: true })).toHaveCount(0);
  }

  /** Kept in build/journeys, to be looked at. */
  async takesPicture(name: string): Promise<void> {
    await this.page.screenshot({ path: this.screenshotPath(name) });
  }
}
