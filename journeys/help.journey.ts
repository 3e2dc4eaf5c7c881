/*
 * Follows a traveller through support, floor plans and news. Support is visited with a connection
 * first and again after a restart without one, so the second visit depends on what the first left
 * behind. Pages that open beside the app are awaited through the browser context. The English
 * group has settings stored beforehand and checks the steps reported to analytics.
 */
import { expect, test } from './harness/test';

test('a traveller reads an answer and gets in touch, also later without a connection', async ({
  app,
  gateway,
  context,
}) => {
  await app.open('menu');
  await app.press('Klantenservice');
  await app.sees('Mag mijn fiets mee?');
  await app.takesPicture('support');
  await app.press('Iets verloren of gevonden');
  await app.sees('Zo krijg je het terug');
  await app.takesPicture('answer');
  // Waiting for the new page starts before the press, since a page that opened sooner would be
  // missed.
  const form = context.waitForEvent('page');
  await app.press('Meld wat je kwijt bent');
  await expect((await form).getByRole('heading')).toHaveText('Gevonden voorwerpen');
  await (await form).close();

  // The break comes after the first visit and before the restart, so the contacts below have to
  // appear without a fresh answer from the gateway.
  gateway.order('', 'broken connection');
  await app.restart('menu');
  await app.press('Klantenservice');
  await expect(app.page.getByTestId('contact-item')).toHaveText([/^WhatsApp/, /^Facebook/, /^Bel ons/]);
  // With `window.open` returning null, no other app or page opens, and the app has to say so
  // itself. The replacement lives in this page and would be gone after another restart.
  await app.page.evaluate(() => Object.assign(window, { open: () => null }));
  await app.press('Facebook');
  await app.sees('geen app die dit kan openen');
  await app.press(/^OK$/i);
  await app.takesPicture('contact');
  await app.press('Geef ons feedback via WhatsApp');
  await app.press('Open WhatsApp');
  await app.sees('Helaas kunnen we WhatsApp niet openen');
  await app.press(/^OK$/i);
  await app.takesPicture('WhatsApp');
  await app.page.keyboard.press('Escape');

  for (const maker of ['Ostra', 'Varendal']) {
    await app.press(`door ${maker}`);
    // Hovering waits until the button is visible and has stopped moving, so the picture isn't
    // taken halfway through the opening.
    await app.page.getByTestId('openUrl').hover();
    await app.takesPicture(maker);
    await app.press('Sluiten');
  }
  await app.sees(/^Versie \d+\.\d+/);
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB', stored: { settings: { isDeveloperMode: true, _persist: { version: 4 } } } });

  test('a floor plan opens, and counts as a step', async ({ app, gateway }) => {
    await app.open('menu');
    await app.press('Floor plans');
    await expect(app.page.getByTestId(/^floorPlan-/)).toHaveText([
      ...['Metro lines', 'Night lines', 'Tram lines'],
      ...['Lindervoort Centraal', 'Zoutwaag'],
    ]);
    await app.takesPicture('floor plans');
    await app.press('Tram lines');
    await app.page.getByTestId('pdfModal').locator('canvas').first().hover();
    await app.takesPicture('tram lines');
    await app.page.keyboard.press('Escape');

    const screen = 'velunoapp://appNavigator/menu/floorPlans';
    // Closing the plan counts as a return to the list. The last three reports are therefore the
    // list, the plan and the list again, with the space gone from "Tram lines". They are polled
    // because a report may reach the gateway after the key press has returned.
    const reports = () => gateway.asked('/analytics').map(({ query }) => query.url);
    await expect.poll(() => reports().slice(-3)).toEqual([screen, `${screen}/Tramlines`, screen]);
  });

  test('the news shows its pictures and leads to the web site', async ({ app, context }) => {
    await app.open('menu');
    await app.press('News and offers');
    await expect(app.page.getByTestId('news-items').locator('img')).toHaveCount(4);
    await app.takesPicture('news');
    const article = context.waitForEvent('page');
    await app.press('New trams on the rails');
    await expect(await article).toHaveURL(/\/web\/site\/en\/news\/new-trams$/);
  });
});
