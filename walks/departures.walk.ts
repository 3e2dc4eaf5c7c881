import { walk } from './harness/walk';

walk('a traveller finds a stop, keeps it, and opens the trip of a departure', async ({ app }) => {
  await app.open('velunoapp://departures/realtime-departures');
  await app.sees('In je buurt');
  await app.sees('Pl.');
  await app.takesPicture('departures');
  await app.types('Korfhof');
  await app.press(/^Korfhof/);
  await app.sees('Lijnen vanuit deze halte');
  await app.takesPicture('stop');
  await app.press('Maak deze halte favoriet');

  await app.press(/^Tram 5, Korianderdreef/);
  await app.seesTitle('Tram 5');
  await app.seesId('departure-route-bottom-sheet');
  await app.takesPicture('trip');
  await app.seesNative('RNMapsMarker');
  await app.goesBack();
  await app.goesBack();

  await app.types('tram 5');
  await app.press('Tram 5, ');
  await app.press('Wissel richting');
  await app.sees('Korfhof');
});
