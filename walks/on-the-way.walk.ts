import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import { Share } from 'react-native';
import { walk } from './harness/walk';

walk('a traveller follows a journey, shares it, puts it in the calendar and finds it again', async ({ app }) => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await app.open();
  await app.pickPlace('from', 'Lindenpark');
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.press('Plan je reis');
  await app.seesJourneys();
  await app.pressId('trip-summary-btn');

  await app.press(/richting/);
  await app.seesId('journey-leg-route-stop-row-0');
  await app.seesNative('RNMapsMarker');
  await app.takesPicture('journey-leg');
  await app.goesBack();

  for (const option of ['Deel reisadvies', 'Zet op kalender']) {
    await app.press(/Open actiemenu/);
    await app.press(option);
    await app.doesNotSee(option);
  }
  const title = 'Veluno - Reisdetails';
  expect(share).toHaveBeenCalledWith({ title, message: expect.stringContaining('➔ Stadion Zuiderkruis') });
  expect(createEventInCalendarAsync).toHaveBeenCalledWith(
    expect.objectContaining({ title, startDate: expect.stringMatching(/:00\.000Z$/) }),
  );

  await app.press(/Open actiemenu/);
  await app.takesPicture('journey-menu');
  await app.press('Sla reisadvies op');
  await app.pressId('navigate-to-travel-advices');
  await app.takesPicture('saved-journeys');
  await app.press(/Open actueel reisadvies/);
  await app.sees('De prijs van de reis');
});
