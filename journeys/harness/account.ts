import { sampleEmail } from '../../gateway/account/sampleCustomer';
import { readGatewaySetting } from '../../scripts/settings';
import type { Traveller } from './Traveller';

export const samplePassword = readGatewaySetting('SAMPLE_ACCOUNT_PASSWORD');

/** Fills in the login card by keyboard, and sends it. */
export async function submitLogin({ page }: Traveller, email = sampleEmail, password = samplePassword): Promise<void> {
  await page.getByTestId('email-input').fill(email);
  await page.keyboard.press('Enter');
  await page.locator('[data-testid=password-input]:focus').fill(password);
  await page.keyboard.press('Enter');
}

/** Opens the app at the account's menu, as the gateway's sample customer. */
export async function openAccount(app: Traveller): Promise<void> {
  await app.open('menu/mijn-Veluno');
  await submitLogin(app);
  await app.sees(/^(Log uit|Logout)$/);
}
