/*
 * Plans a trip and examines the resulting list: how it grows, how it shows delays and
 * cancellations, what it says on failure and when it asks again. `search` leads from the opened
 * app to the question, and whatever should influence the answer, an order to the gateway or a
 * changed answer, is set up before it. Several tests compare the questions that reached the
 * gateway, others the height of a card or button before and after new content. Those heights count
 * only once the cards have stopped growing.
 */
import type { Page } from '@playwright/test';
import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';
import { inCityCentre } from './harness/position';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const question = '/travel-information/getJourneys';

test.use(inCityCentre);

async function search(app: Traveller) {
  await app.open();
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  // The starting point has to be filled in before planning, and it may appear later than the
  // chosen destination. The patterns cover both languages, since one group runs in Dutch and in
  // English.
  await app.sees(/^(Huidige locatie|Current location)$/);
  await app.press(/^Plan (je reis|your trip)$/);
}

/** Sees all of them, once their cards have grown to their height. */
async function seesUnfoldedJourneys(app: Traveller) {
  await app.seesJourneys();
  await app.page.getByTestId('load-more-later-btn').waitFor();
  await app.page.getByTestId('journey-list').evaluate(async (list) => {
    // A cancelled animation rejects its promise. With `allSettled` that counts as finished too,
    // where `all` would make the test fail.
    await Promise.allSettled(list.getAnimations({ subtree: true }).map((animation) => animation.finished));
  });
}

const cardsOf = (page: Page) => page.getByTestId('trip-summary-btn');

test('earlier and later journeys come in without moving what is looked at', async ({ app }) => {
  await search(app);
  const cards = cardsOf(app.page);
  const times = () => cards.getByTestId('departure-time').allTextContents();
  await seesUnfoldedJourneys(app);
  const before = await times();

  // The first round starts from the top of the fresh list. In the second, the cards that the first
  // brought in already lie above, so the list has been scrolled. The texts merely name the rounds.
  for (const _ of ['at the top of the screen', 'scrolled down']) {
    const earlier = app.page.getByTestId('load-more-earlier-btn');
    await earlier.scrollIntoViewIfNeeded();
    // A handle stays with this very element. The locator would look again after loading and find a
    // newly added card in first place.
    const firstCard = (await cards.first().elementHandle())!;
    const { y } = (await firstCard.boundingBox())!;
    const count = await cards.count();
    await earlier.click();
    await expect.poll(() => cards.count()).toBeGreaterThan(count);
    // With zero decimals the heights may differ by less than half a pixel.
    expect((await firstCard.boundingBox())!.y).toBeCloseTo(y, 0);
  }

  const count = await cards.count();
  await app.pressByKeyboard('Toon latere reisopties');
  await expect.poll(() => cards.count()).toBeGreaterThan(count);
  await expect(app.page.getByTestId('load-more-later-btn')).toBeFocused();
  const all = await times();
  // The first times have to appear in the longer list as one unbroken run, so nothing was lost or
  // pushed in between. Times such as "08:05" have leading zeros, and within one day sorting them
  // as text puts them in order of time.
  expect(all.join()).toContain(before.join());
  expect(all).toEqual([...all].sort());
  await app.takesPicture('journeys');
});

/** Has the gateway's journeys run with this luck, from the best one on, and all others on time. */
async function changeLuck(page: Page, lucks: ((journey: Journey) => Partial<Journey>)[]): Promise<void> {
  // The real answer is fetched and then altered, so places and times still fit the question. This
  // must be in place before the search that it should affect.
  await page.route(`**${question}`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    // Luck is counted from the selected journey. If that is at index 1, journey 1 gets the first
    // luck and journey 2 the second, while journey 0 looks up index -1, finds nothing and merely
    // runs on time. Luck is spread last, so it overrides the cleared values.
    answer.journeys = answer.journeys.map((journey: Journey, index: number) => ({
      ...journey,
      departureRealDatetime: null,
      arrivalRealDateTime: null,
      isCancelledJourney: false,
      ...lucks[index - answer.selectedJourneyIndex]?.(journey),
    }));
    await route.fulfill({ response, json: answer });
  });
}

const later = (time: string, minutes: number) => DateTime.fromISO(time).plus({ minutes }).toISO()!;
/**
 * Departure and arrival get different delays, six and nine minutes: a journey planned for 08:20
 * really leaves at 08:26.
 */
const delayed = ({ departureDatetime, arrivalDatetime }: Journey) => ({
  departureRealDatetime: later(departureDatetime, 6),
  arrivalRealDateTime: later(arrivalDatetime, 9),
});

for (const { locale, cancelled, full } of [
  { locale: 'nl-NL', cancelled: 'Dit reisadvies is komen te vervallen', full: 'Bezetting vol' },
  { locale: 'en-GB', cancelled: 'This travel advice has been cancelled', full: 'Occupancy full' },
]) {
  test.describe(locale, () => {
    test.use({ locale });

    test('a delayed, a cancelled and a crowded journey read right', async ({ app }) => {
      await changeLuck(app.page, [
        delayed,
        () => ({ isCancelledJourney: true }),
        () => ({ crowdingIndicator: 'Full' as const }),
      ]);
      await search(app);
      // Card 0 is passed over. The first luck belongs to the selected journey, which is expected
      // in second place with one earlier journey above it.
      const [, late, gone, crowded] = [0, 1, 2, 3].map((position) => cardsOf(app.page).nth(position));

      // The expected time is worked out from the planned time on the card itself, so the test
      // doesn't depend on the timetable.
      const planned = DateTime.fromFormat(await late!.getByTestId('departure-time').innerText(), 'HH:mm');
      await expect(late!.getByTestId('departure-real-time')).toHaveText(planned.plus({ minutes: 6 }).toFormat('HH:mm'));
      await expect(late!.getByTestId('arrival-real-time')).toBeVisible();
      await expect(gone!).toContainText(cancelled);
      await expect(crowded!.getByLabel(full)).toBeVisible();
      // A crowded journey is otherwise on time, and then no second departure time may be shown.
      await expect(crowded!.getByTestId('departure-real-time')).toHaveCount(0);
      await app.takesPicture('journeys of all kinds');
    });
  });
}

test('without a connection the list says so, and tries again when asked', async ({ app, gateway }) => {
  gateway.order(question, 'broken connection');
  await search(app);
  await app.sees('Er is een netwerkfout opgetreden, controleer je internetverbinding');
  await app.takesPicture('no connection');

  gateway.mend();
  await app.press('Probeer het opnieuw');
  await seesUnfoldedJourneys(app);

  // This time the connection breaks while journeys are already in the list. They have to stay, and
  // the message must appear without moving the button that was pressed.
  gateway.order(question, 'broken connection');
  const laterButton = app.page.getByTestId('load-more-later-btn');
  await laterButton.scrollIntoViewIfNeeded();
  const { y } = (await laterButton.boundingBox())!;
  await laterButton.click();
  await app.sees('Controleer je verbinding en probeer het opnieuw');
  expect((await laterButton.boundingBox())!.y).toBeCloseTo(y, 0);
  await app.takesPicture('no later journeys');

  gateway.mend();
  // Counted after the failed attempt, so that the growth can only come from the next press, which
  // also has to take the message away.
  const count = await cardsOf(app.page).count();
  await laterButton.click();
  await expect.poll(() => cardsOf(app.page).count()).toBeGreaterThan(count);
  await app.doesNotSee('Controleer je verbinding en probeer het opnieuw');
});

test('the list tells when there are no journeys', async ({ app, gateway }) => {
  gateway.order(question, { status: 404, body: { errorType: 'NoJourneysFound', message: 'None' } });
  await search(app);
  await app.sees('Er zijn geen reizen gevonden');
  await app.takesPicture('nothing found');
});

test('an answer that keeps the traveller waiting gives way to the next question', async ({ app, gateway }) => {
  gateway.order(question, { delayMillis: 30_000 });
  await search(app);
  // The first question must have reached the gateway while the delay was in force. Mending sooner
  // could let it be answered at once, and nobody would be kept waiting.
  await expect.poll(() => gateway.asked(question).length).toBe(1);
  gateway.mend();
  await app.press('Wissel');
  await app.seesJourneys();
  const [first, second] = gateway.asked(question).map(({ body }) => body as { fromId: string; toId: string });
  // Swapping turns the trip round, so the second question has to carry the first one's places in
  // opposite roles.
  expect([second!.fromId, second!.toId]).toEqual([first!.toId, first!.fromId]);
});

test('pulling the list down plans again for the same moment', async ({ app, clock, gateway }) => {
  await search(app);
  await app.seesJourneys();
  // Five minutes make the difference visible: a question that took the present moment anew would
  // carry another time than the first.
  await clock.moveOn({ minutes: 5 });
  await app.drags({ x: 195, y: 300 }, { x: 195, y: 600 });
  await expect.poll(() => gateway.asked(question).length).toBe(2);
  const [first, second] = gateway.asked(question).map(({ body }) => (body as { datetime: string }).datetime);
  expect(second).toBe(first);
  await app.seesJourneys();
});
