/*
 * Covers the life of a login: wrong and right passwords, renewal after a restart, logout, two
 * pages at once, and an account from registration to deletion. The tests read the screen and the
 * gateway's record of requests side by side, since a needless renewal or a leaked token wouldn't
 * show on screen.
 */
import { AccountMail } from '../gateway/account/AccountMail';
import { sampleEmail } from '../gateway/account/sampleCustomer';
import { PushServer } from '../gateway/push/PushServer';
import { openAccount, samplePassword, submitLogin } from './harness/account';
import { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

test('a wrong password, the right one, a restart with an expired token, and a logout', async ({
  app,
  page,
  gateway,
  clock,
}) => {
  const topics = () => gateway.resolve(PushServer).topics();
  // Collects console messages, visited addresses and requested addresses from before the app
  // opens, to be searched for secrets at the end.
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  page.on('framenavigated', (frame) => written.push(frame.url()));
  page.on('request', (request) => written.push(request.url()));
  // Has to listen before the login starts. The check on ok passes over the refusal of the wrong
  // password, so the tokens are those of the successful attempt.
  const firstTokens = page.waitForResponse((response) => response.url().endsWith('/token') && response.ok());

  await app.open('menu');
  await app.press('MijnVeluno');
  await page.getByTestId('login-button').click();
  await app.sees('Geen e-mailadres opgegeven');
  await submitLogin(app, sampleEmail, 'not-her-password');
  await app.sees('Je hebt nog 2 pogingen over');
  await expect(page.getByTestId('email-input')).toHaveValue(sampleEmail);
  await expect(page.getByTestId('password-input')).toHaveValue('');
  await app.takesPicture('login');

  await submitLogin(app);
  await app.sees('Mijn facturen');
  const { AccessToken, RefreshToken, WebViewToken } = await (await firstTokens).json();
  await app.press('Terug');
  await expect(page.getByTestId('personalized-menu-header')).toContainText('Noor');
  // The topic ends in 64 hexadecimal digits, so it doesn't show the customer's e-mail address.
  await expect.poll(topics).toEqual([expect.stringMatching(/^FlexNotificatie~[\da-f]{64}$/)]);

  await clock.moveOn({ days: 2 });
  await app.restart('menu/mijn-Veluno');
  await app.press('Mijn OV-chipkaarten');
  await app.sees('3528 0412 7790 3165');
  // After two days the stored token no longer serves, yet opening the menu and the cards costs one
  // renewal between them.
  expect(gateway.asked('/mijn-veluno/refreshtoken')).toHaveLength(1);
  await expect.poll(() => gateway.asked('/analytics').at(-1)?.query).toMatchObject({ dimension6: 'Ja' });
  await app.press('Terug');

  // A logout that doesn't reach the gateway must say so and leave the button in place for a second
  // attempt.
  gateway.order('/mijn-veluno/logout', 'broken connection');
  await app.press('Log uit');
  await app.sees('uitloggen mislukt');
  await app.takesPicture('menu');
  gateway.mend();
  await app.press('Log uit');
  await app.sees('Inloggen MijnVeluno');
  // Restarted to prove that the logout also cleared what the app had stored.
  await app.restart('menu/mijn-Veluno');
  await app.sees('Inloggen MijnVeluno');
  await app.press('Terug');
  await app.doesNotSee('Noor');
  await expect.poll(topics).toEqual([]);
  // Keeps the addresses under /api/ and drops console lines and the app's own pages.
  const asked = written.filter((line) => /^http.*\/api\//.test(line));
  expect(await page.evaluate(stillCached, asked)).toEqual([]);

  // The tokens and the password may turn up neither in the collected lines nor in what went to the
  // log and the analytics.
  const everything = JSON.stringify([written, gateway.asked('/log'), gateway.asked('/analytics')]);
  for (const secret of [samplePassword, AccessToken, RefreshToken, WebViewToken])
    expect(everything).not.toContain(secret);
});

test('two pages that renew the login in the same moment both keep it', async ({ app, gateway, clock, context }) => {
  // Comes from the same browser context, so both pages share their storage and with it one login.
  const other = new Traveller(await context.newPage(), gateway.url, (name) => name);
  await openAccount(app);
  await other.open('menu/mijn-Veluno');
  await other.sees('Log uit');

  await clock.moveOn({ hours: 1 });
  // Holds the renewal open long enough for the second page to need it too.
  gateway.order('/mijn-veluno/refreshtoken', 'late answer');
  for (const traveller of [app, other]) await traveller.press('Mijn facturen');
  // Two requests for invoices show that both pages have got that far, so the single renewal below
  // isn't just that of the quicker page.
  await expect.poll(() => gateway.asked('/mijn-veluno/collection-orders')).toHaveLength(2);
  await expect.poll(() => gateway.asked('/mijn-veluno/refreshtoken')).toHaveLength(1);
  gateway.mend();
  for (const traveller of [app, other]) await traveller.sees('Niet gefactureerd');
  // Counted again after both screens have loaded, as a second renewal could still have followed
  // the late answer.
  expect(gateway.asked('/mijn-veluno/refreshtoken')).toHaveLength(1);
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a traveller registers, chooses a password, logs in and deletes the account', async ({
    app,
    page,
    gateway,
    context,
  }) => {
    const email = 'sam@veluno.example';
    await app.open('menu/mijn-Veluno');
    await app.press('Create account');
    await page.getByTestId('InputFieldEmail').fill('noor');
    await app.sees('E-mail address is not valid');
    // This address already has an account, so the form accepts it and the gateway refuses it.
    await page.getByTestId('InputFieldEmail').fill(sampleEmail);
    await page.keyboard.press('Enter');
    // The focus in the selector is part of the test: Enter in the e-mail field must have moved on
    // to this one.
    await page.locator('[data-testid=input_firstName]:focus').fill('Sam');
    await page.getByRole('checkbox', { name: 'Yes, I checked' }).click();
    await app.press('Register');
    // In the viewport, not just present: the form has to scroll back to the field with the error.
    await expect(page.getByText('Email address already exists')).toBeInViewport();
    await app.takesPicture('register');

    await page.getByTestId('InputFieldEmail').fill(email);
    gateway.order('/mijn-veluno/account', { status: 503 });
    await app.press('Register');
    await app.sees('Oops, something went wrong');
    gateway.mend();
    await app.press('Register');
    await app.sees('Thank you for registering');
    await app.takesPicture('registered');
    // The last of several requests, since the refused and the failed registration came before it.
    expect(gateway.asked('/mijn-veluno/account').at(-1)?.body).toEqual({
      Email: email,
      FirstName: 'Sam',
      CountryCode: 'NL',
    });

    await app.press('Login');
    // The account isn't active until a password has been chosen through the mailed link, so this
    // first login ends in a hint.
    await submitLogin(app, email, 'a long password');
    await app.sees('Log in to the webshop to activate');
    const site = await context.newPage();
    await site.goto(gateway.resolve(AccountMail).lastLinkTo(email)!);
    await site.getByLabel('Nieuw wachtwoord').fill('a long password');
    await site.getByRole('button', { name: 'Opslaan' }).click();
    await expect(site.getByText('Je wachtwoord is opgeslagen')).toBeVisible();
    await site.close();

    await submitLogin(app, email, 'a long password');
    await app.press('My OV-chipkaart');
    await app.sees("You haven't added any");
    await app.takesPicture('no-cards');
    await app.press('Back');
    await app.press('My personal information');
    await app.press('Delete account');
    await app.press('Remove');
    await expect(page.getByRole('alertdialog')).toContainText('Account deleted');
    await expect(page).toHaveURL(/planner/);

    // The same login as before now has to fail, which shows that the account is gone from the
    // gateway too.
    await app.restart('menu/mijn-Veluno');
    await submitLogin(app, email, 'a long password');
    await app.sees('is not known to us');
  });
});

/** Runs in the page: which of these answers the next person at this browser could still read, without any token. */
async function stillCached(urls: string[]): Promise<string[]> {
  // Answers from the browser's cache without going to the network; this cache mode is allowed only
  // together with same-origin.
  const read = (url: string) => fetch(url, { cache: 'only-if-cached', mode: 'same-origin' });
  // An address that isn't cached ends in a rejection or an error status, and both count as not
  // kept. The results keep the order of the addresses, which the filter below relies on.
  const isKept = (await Promise.allSettled(urls.map(read))).map((end) => end.status === 'fulfilled' && end.value.ok);
  return urls.filter((_, index) => isKept[index]);
}
