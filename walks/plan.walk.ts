import { walk } from './harness/walk';

walk('a traveller plans between two places and opens a journey', async ({ app }) => {
  await app.open();
  await app.sees('Huidige locatie');
  await app.pickPlace('from', 'Lindenpark');
  await app.pickPlace('to', 'Stadion Zuiderkruis');

  await app.press(/Vertrek: ?Nu/);
  await app.seesNative('RNDatePicker');
  await app.press('Selecteren');

  await app.press('Plan je reis');
  await app.seesJourneys();
  await app.pressId('trip-summary-btn');
  await app.sees('De prijs van de reis');
  await app.seesNative('RNMapsMarker');

  await app.goesBack();
  await app.seesJourneys();
});
