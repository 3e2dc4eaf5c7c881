/*
 * Takes the app through tours in which one path of the gateway at a time answers badly, and checks
 * that each trouble ends in words and not in an endless spinner. A tour alternates troubles with
 * plain steps that lead on to the next screen. For each trouble, meet orders the bad answer, takes
 * the steps, makes sure that the path was asked, skips the waiting and mends the gateway. Stages
 * depend on the ones before them, so their order matters.
 */
import { bankCards } from '../gateway/bank-cards/bankCards';
import type { Failure } from '../gateway/orderedFailures';
import { submitLogin } from './harness/account';
import { acceptsConditions, activates, paysForCart } from './harness/shopping';
import { searchDepartures } from './harness/stops';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';
import { Waits } from './harness/Waits';

// The planner and the departures start from the traveller's own position, which needs both the
// place and the permission.
test.use({ geolocation: { latitude: 52.378, longitude: 4.8997 }, permissions: ['geolocation'] });

const failing = { status: 500 };
/**
 * An hour, far beyond the longest time-out, so the app has to give up by itself. It is recognised
 * by identity further on: an equal object written out in a tour would get the short pause.
 */
const never = { delayMillis: 3_600_000 };
const emptyRecord = { status: 200, body: {} };
const emptyList = { status: 200, body: [] };
/**
 * Passes as a list, but its one item lacks whatever fields the app counts on.
 */
const hollowList = { status: 200, body: [{}] };
const nothing = { status: 200, body: 'null' };
/**
 * What a Wi-Fi login page does: a successful status with a web page where data was expected.
 */
const webPage = { status: 200, body: '<html><body>Log in to this network</body></html>' };

const longestPauseMillis = 4000;
const longestTimeOutMillis = 60_000;

/** The name of a control to press, or something else to do. */
type Step = string | RegExp | ((app: Traveller) => Promise<unknown>);

/** While the path answers so, these steps end in these words and in no spinner. */
interface Trouble {
  /**
   * Compared as a prefix, so "/emv/travelHistory" also counts requests for
   * "/emv/travelHistory/export".
   */
  path: string;
  answer: Failure;
  steps: Step[];
  /**
   * Must be specific to the trouble, as the check is content with any visible text that matches.
   */
  says: string | RegExp;
}

const opens = (address: string) => (app: Traveller) => app.open(address);
const sees = (text: string | RegExp) => (app: Traveller) => app.sees(text);
const types = (text: string) => (app: Traveller) => app.types(text);
const searches = (text: string) => (app: Traveller) => searchDepartures(app, text);
/**
 * Screens underneath may still hold elements with the same test id, hence the first visible one.
 */
const taps = (testId: string) => (app: Traveller) =>
  app.page.getByTestId(testId).filter({ visible: true }).first().click();
const goesBack = 'Terug';

async function entersPayment({ page }: Traveller) {
  await page.getByRole('textbox').first().fill(bankCards.commuter.referenceCode);
  // The field takes euros: 250 cents would be typed as 2.5.
  await page
    .getByRole('textbox')
    .last()
    .fill(String(bankCards.commuter.amountInCents / 100));
}

async function namesCard({ page }: Traveller) {
  await page.getByLabel('Naam', { exact: true }).fill('Noor');
  await page.getByRole('radio').first().click();
}

const asking = (question: string) => `/travel-information/${question}`;
/**
 * Fits both "Er ging iets mis" and "er is iets mis", in capitals or not.
 */
const oops = /er (ging|is) iets mis/i;

/** Between two troubles the gateway is sound, and the steps take the way back. */
// biome-ignore format: one trouble a line
const tours: Record<string, (Trouble | Step[])[]> = {
  'the home screen and the planner': [
    { path: asking('getDisruptions'), answer: webPage, steps: [opens('planner/disruptions')], says: 'ophalen van de storingen' },
    [goesBack],
    { path: '/cms/event-filter-category', answer: emptyList, steps: [/Linderlicht/], says: 'evenementpagina is niet gelukt' },
    [goesBack, sees('Huidige locatie'), taps('route-location-to')],
    { path: asking('getLocations'), answer: nothing, steps: [types('Zout')], says: oops },
    ['Annuleren', (app) => app.pickPlace('to', 'Stadion Zuiderkruis')],
    { path: asking('getJourneys'), answer: never, steps: ['Plan je reis'], says: 'netwerkfout' },
    ['Probeer het opnieuw', (app) => app.seesJourneys()],
    { path: '/locations', answer: never, steps: [/eerste stap/], says: 'Geen deelvervoer gevonden' },
    ['Annuleren', goesBack, sees('Plan je reis')],
  ],
  'the departures': [
    { path: asking('getStopsByCircle'), answer: hollowList, steps: [opens('departures')], says: 'ophalen van de haltes' },
    { path: asking('getStopsByQuery'), answer: never, steps: [searches('Zoutwaag')], says: 'Geen haltes gevonden' },
    [searches('Waterpoort')],
    { path: asking('getStopsByCodes'), answer: emptyList, steps: [taps('searched-stop')], says: 'halte-informatie' },
    [goesBack, searches('tram 5')],
    { path: asking('getJourneysByOwner'), answer: failing, steps: [/^Tram 5/], says: 'lijn 5' },
    [goesBack, sees('VELUNO')],
  ],
  'the shop': [
    [opens('tickets/attraction')],
    { path: '/ticketing/Availability', answer: never, steps: ['Museum De Ververij'], says: oops },
    [goesBack, 'Dierenpark Hertenkamp', taps('continueStep1'), 'Plus, Kind'],
    { path: '/ticketing/CreateReservation', answer: emptyRecord, steps: [taps('continueStep2')], says: 'Probeer opnieuw het ticket te reserveren' },
    ['OK', goesBack, 'Uur- en dagtickets', 'Ik heb een actiecode', types('gratis')],
    { path: '/tickets/amyapi.ValidateActionCode', answer: emptyList, steps: ['Bevestigen'], says: 'netwerkfout' },
    [(app) => app.page.keyboard.press('Escape'), /^1 uur reizen/, acceptsConditions],
    { path: '/ticketing/Order', answer: never, steps: ['Tickets betalen'], says: 'Er is niets betaald' },
    ['OK', sees('Tickets betalen')],
  ],
  'a ticket': [
    [opens('tickets/travel'), /^1 uur reizen/, paysForCart],
    { path: '/tickets/amyapi.ActivateTicket', answer: emptyRecord, steps: [activates], says: oops },
    ['OK', 'Sluiten', sees('Inactieve tickets')],
  ],
  'the menu and the account': [
    [opens('menu')],
    { path: '/cms/faq', answer: nothing, steps: ['Klantenservice'], says: oops },
    ['Opnieuw proberen', sees('Mag mijn fiets mee?'), goesBack],
    { path: '/cms/floor-plans', answer: never, steps: ['Plattegronden'], says: oops },
    [goesBack, 'MijnVeluno'],
    { path: '/mijn-veluno/token', answer: emptyRecord, steps: [submitLogin], says: oops },
    [submitLogin],
    { path: '/mijn-veluno/cards', answer: never, steps: ['Mijn OV-chipkaarten'], says: oops },
    [goesBack],
    { path: '/mijn-veluno/collection-orders', answer: emptyList, steps: ['Mijn facturen'], says: oops },
    [goesBack],
    { path: '/mijn-veluno/logout', answer: webPage, steps: ['Log uit'], says: 'uitloggen mislukt' },
    [goesBack, sees('Noor')],
  ],
  'a bank card': [
    [opens('menu/emv-my-bearers'), 'Betaalpas koppelen', 'al gereisd', 'gisteren of eerder', 'Naar code invullen', entersPayment],
    { path: '/emv/register', answer: webPage, steps: ['Vind mijn reis'], says: oops },
    ['Vind mijn reis', 'Betaalpas opslaan', 'Wat voor betaalpas', 'Telefoon', namesCard, /^Opslaan$/, 'Sluiten'],
    [sees('Meer laden'), 'Download'],
    { path: '/emv/travelHistory/export', answer: webPage, steps: [taps('download-button')], says: oops },
    { path: '/emv/travelHistory', answer: never, steps: [opens('menu/emv-my-bearers')], says: oops },
    [goesBack, sees('Klantenservice')],
  ],
};

// One test for each tour, so a tour starts afresh while its stages share one app and one gateway.
for (const [name, tour] of Object.entries(tours)) {
  test(`${name} against a bad gateway`, async ({ app, page, gateway }) => {
    const waits = new Waits(page);
    // Comes before the first stage, as that is what opens the app.
    await waits.install();

    async function meet({ path, answer, steps, says }: Trouble) {
      const timesAsked = () => gateway.requests.filter((request) => request.path.startsWith(path)).length;
      // An earlier stage may have asked the same path, so the count has to rise above this number
      // rather than above zero.
      const timesAskedBefore = timesAsked();
      gateway.order(path, answer);
      await take(app, steps);
      // Proves that the trouble was met at all; without it, words left over from an earlier screen
      // could pass.
      await expect.poll(timesAsked).toBeGreaterThan(timesAskedBefore);
      // Repeated as a whole, because one skipped wait may lead to another, as when the app pauses
      // and tries again. Text and spinner are judged in the same round: words beside a turning
      // spinner don't count.
      await expect(async () => {
        // An answer that is on its way must not lose to a time-out.
        await waits.skip(answer === never ? longestTimeOutMillis : longestPauseMillis);
        expect(await page.getByText(says).filter({ visible: true }).count()).toBeGreaterThan(0);
        expect(await page.getByTestId('loading-indicator').filter({ visible: true }).count()).toBe(0);
      }).toPass({ intervals: [50], timeout: 40_000 });
      // "/cms/faq" gives a picture called "cms faq".
      await app.takesPicture(path.replaceAll('/', ' ').trim());
      // After the picture, so that no recovery changes the screen first; the next steps need a
      // sound gateway.
      gateway.mend();
    }

    // A list is a stretch of plain steps, an object a trouble, which is reported as a step under
    // its path.
    for (const stage of tour) {
      if (Array.isArray(stage)) await take(app, stage);
      else await test.step(stage.path, () => meet(stage));
    }
  });
}

async function take(app: Traveller, steps: Step[]): Promise<void> {
  // One after the other, since a step may need the screen that the one before it opened. A
  // function gets just the app, so submitLogin falls back on its default customer.
  for (const step of steps) await (typeof step === 'function' ? step(app) : app.press(step));
}
