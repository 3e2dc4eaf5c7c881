import { expect, type Page } from '@playwright/test';
import type { Traveller } from './Traveller';

/** From the cart to the sheet's last button, without an invoice and with the conditions accepted. */
export async function acceptsConditions(app: Traveller): Promise<void> {
  await app.page.getByRole('checkbox', { name: /factuur|invoice/ }).uncheck();
  await app.press(/^(Betalen|Pay)$/);
  await app.page.getByRole('checkbox', { name: /^(Akkoord|Accept)$/ }).check();
}

/** Presses the button that orders, and resolves with the page that the browser opens. */
export async function opensPaymentPage(app: Traveller): Promise<Page> {
  const opening = app.page.context().waitForEvent('page');
  await app.press(/^(Tickets betalen|Pay tickets)$/);
  return opening;
}

export async function settles(paymentPage: Page, choice: 'pay' | 'fail' | 'cancel'): Promise<void> {
  await paymentPage.locator(`button[value=${choice}]`).click();
  await expect(paymentPage).toHaveURL(/purchase-complete/);
  await paymentPage.close();
}

/** Orders what is in the open cart and pays for it. My Tickets is open then. */
export async function paysForCart(app: Traveller): Promise<void> {
  await acceptsConditions(app);
  await settles(await opensPaymentPage(app), 'pay');
}

/** In My Tickets: activates the first ticket that waits for it. */
export async function activates(app: Traveller): Promise<void> {
  await app.press(/^(Activeren|Activate), /);
  await app.press(/^(Ticket activeren|Activate ticket)$/);
  await app.answersAlert(/wilt activeren|want to activate/, /^(Activeer|Activate) ticket$/);
}
