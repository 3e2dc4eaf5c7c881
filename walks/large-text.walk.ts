import { smallestPhone } from './harness/phoneScreen';
import { walk } from './harness/walk';

walk(
  'a traveller with large text on a small phone plans a journey and looks round',
  async ({ app, allowComplaint }) => {
    // As the heading of a journey's end, the longest street name is wider than the phone at any larger size.
    allowComplaint(/"large-text-journey": Broken within a word: "Kaarsenma/);
    await app.openFirstTime();
    await app.takesPicture('large-text-onboarding');
    await app.press('Overslaan');
    await app.pickPlace('from', 'Kaarsenmakersstraat');
    await app.pickPlace('to', 'Stadion Zuiderkruis');
    await app.takesPicture('large-text-planner');
    await app.press('Plan je reis');
    await app.seesJourneys();
    await app.takesPicture('large-text-journeys');
    await app.pressId('trip-summary-btn');
    await app.sees('De prijs van de reis');
    await app.takesPicture('large-text-journey');
    await app.press(/richting/);
    await app.seesId('journey-leg-route-stop-row-0');
    await app.takesPicture('large-text-leg');

    await app.press('Vertrektijden, tab');
    await app.sees('Linnenwevershof');
    await app.takesPicture('large-text-departures');
    await app.followsLink('velunoapp://tickets/group');
    await app.sees('Groepsdagticket');
    await app.takesPicture('large-text-tickets');
    await app.press('Kaart, tab');
    await app.press('Highlights');
    await app.pressId('swipe-demo');
    await app.takesPicture('large-text-swipe-planner');
  },
  smallestPhone,
);
