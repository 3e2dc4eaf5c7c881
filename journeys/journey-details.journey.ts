/*
 * Opens a planned journey and checks that its details stay right while time passes, legs are
 * cancelled, platforms change or the gateway refuses. `openJourney` goes from the planner to the
 * raised sheet, and the tests then move the clock and make the app ask again, by a look at another
 * tab, a look away from the app or the menu. The clock has to move before that look, or the new
 * answer would describe the same moment.
 */
import { rareCases } from '../gateway/city/rareCases';
import { inCityCentre } from './harness/position';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

test.use({ now: '2026-03-02T12:00:00', ...inCityCentre });

/**
 * The departure picks the card: a string has to occur in its time, and /./ accepts the first card
 * whatever its time. Without an origin the planner's own starting point is kept, which is the
 * current location here.
 */
async function openJourney(
  app: Traveller,
  destination: string,
  departure: string | RegExp,
  origin?: string,
): Promise<void> {
  await app.open();
  if (origin) await app.pickPlace('from', origin);
  await app.plansTo(destination);
  const time = app.page.getByTestId('departure-time').filter({ hasText: departure });
  await app.page.getByTestId('trip-summary-btn').filter({ has: time }).first().click();
  await app.sees('Reisdetails');
  await raiseSheet(app);
}

async function raiseSheet(app: Traveller): Promise<void> {
  const grip = app.page.getByTestId('bottom-sheet-handle').filter({ visible: true });
  await expect(grip).toBeInViewport();
  await grip.press('ArrowUp');
  // The sheet is high enough once its last leg is in view, so this suits journeys whose legs fit
  // on the screen together.
  await expect(app.page.getByTestId(/^leg-/).last()).toBeInViewport();
}

/** Looks elsewhere and comes back, so that the journey is asked for again. */
async function lookAgain(app: Traveller): Promise<void> {
  // Listening starts before the tabs change, so the request can't slip by. It resolves when the
  // question is sent, not when the answer has arrived, so callers still have to wait for what they
  // expect to see.
  const question = app.page.waitForRequest(/getPlannedJourney/);
  await app.press('Vertrektijden');
  // A short look elsewhere doesn't count: the map goes when it has been long enough.
  await expect(app.page.getByTestId('map-internal')).toHaveCount(0);
  await app.page.waitForTimeout(100);
  await app.press('Reisplanner');
  await question;
}

test('a journey is told from door to door with its price, and the list is found as it was', async ({
  app,
  gateway,
}) => {
  await openJourney(app, 'Stadion Zuiderkruis', /./);
  // Counted before going back and compared afterwards: the list has to return without asking the
  // gateway again.
  const requests = gateway.asked('/travel-information/getJourneys').length;
  await app.sees('Huidige locatie');
  await app.sees(/^Lopen/);
  await app.sees('De prijs van de reis');
  await app.page.getByTestId('details-collapsable').click();
  await app.sees('Vol tarief');
  await app.takesPicture('legs and fare');

  await app.page.goBack();
  await app.seesJourneys();
  expect(gateway.asked('/travel-information/getJourneys')).toHaveLength(requests);
  await app.takesPicture('back in the list');
});

test.describe(() => {
  // The moment, the places and the departure come from the city's own rare case, because the
  // cancellation has to fall within the five minutes that the test moves on.
  const { now, from, to, departure } = rareCases.tripCancelledSoon;
  test.use({ now });

  test('a leg that is cancelled while the journey is open turns red', async ({ app, clock }) => {
    await openJourney(app, to, departure, from);
    await app.page
      .getByRole('button', { name: /richting/ })
      .first()
      .click();
    await expect(app.page.getByTestId('leg-title')).toBeVisible();
    await app.doesNotSee('Deze reisetappe is komen te vervallen');
    await clock.moveOn({ minutes: 5 });
    await lookAgain(app);
    await app.sees('Deze reisetappe is komen te vervallen');
    await app.takesPicture('cancelled on the platform');
    // The notice was seen on the leg's own screen. One step back, the journey as a whole has to
    // show it too.
    await app.press('Terug');
    await app.sees('Deze reisetappe is komen te vervallen');
    await app.takesPicture('cancelled leg');
  });
});

test('a journey that can no longer be refreshed stays readable', async ({ app, clock, gateway }) => {
  await openJourney(app, 'Stadion Zuiderkruis', /./);
  const legs = app.page.getByTestId(/^leg-/);
  const before = await legs.allTextContents();
  gateway.order('/travel-information/getPlannedJourney', { status: 404, body: { errorType: 'NotFound', message: '' } });
  await clock.moveOn({ minutes: 2 });
  await lookAgain(app);
  // A comparison straight after the question would succeed before the refusal had arrived. The
  // pause gives the app time to react, and the legs must still read the same.
  await app.page.waitForTimeout(500);
  expect(await legs.allTextContents()).toEqual(before);
  await expect(legs.first()).toBeInViewport();

  await app.press(/Open actiemenu/);
  await app.press('Vernieuwen');
  await app.sees('Kon reisdetails niet ophalen. Probeer het later opnieuw.');
  await app.takesPicture('refresh failed');
  gateway.mend();
  // The menu is still open after the failed refresh, so the same button is pressed without opening
  // it again. When the refresh succeeds, the menu closes.
  await app.press('Vernieuwen');
  await expect(app.page.getByTestId('JourneyDetailsOptionsMenu')).toHaveCount(0);
});

test('another platform shows as soon as the phone comes out of the pocket', async ({ app, clock }) => {
  await openJourney(app, 'Elzenmeer', '12:47');
  const platforms = app.page.getByText(/^(Perron|Platform) /);
  const before = await platforms.allTextContents();
  // The clock goes from 12:00 to 12:30, which is still 17 minutes before the 12:47 leaves, so a
  // changed platform matters to the traveller.
  await clock.moveOn({ minutes: 30 });
  await app.lookAwayAndBack();
  await expect.poll(() => platforms.allTextContents()).not.toEqual(before);
  await app.takesPicture('other platform');
});
