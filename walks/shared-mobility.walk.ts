import { walk } from './harness/walk';

walk('a traveller begins a journey on a shared moped', async ({ app, allowComplaint }) => {
  await app.open();
  await app.sees('Huidige locatie');
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.press('Plan je reis');

  await app.pressId('firstMile-button');
  await app.takesPicture('first-mile');
  await app.press(/Elektrische huurscooter ?\d+ verhuurlocatie/);
  await app.seesNative('RNMapsMarker');
  await app.pressId('maas-location-row');
  await app.takesPicture('vehicle');
  allowComplaint(/"Alle prijzen" lies under/); // The sheet is half open, and can be raised.
  await app.press('Alle prijzen');
  await app.sees('Starttarief');
  await app.takesPicture('vehicle-prices');
  await app.goesBack();
  await app.pressId('maas-footer-button');

  await app.sees('Voor de start kan deelvervoer geen standaardkeuze zijn');
  await app.press('Gereed');
  await app.seesJourneys();
  await app.pressId('trip-summary-btn');
  await app.sees('Elektrische huurscooter');
  await app.takesPicture('journey-by-moped');
});
