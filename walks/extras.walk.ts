import { fireEvent } from '@testing-library/react-native';
import { walk } from './harness/walk';

walk('a traveller looks at the festival, reads an article and sets up Trevvo', async ({ app }) => {
  await app.open();
  await app.pressId('event-banner');
  await app.seesTitle('Linderlicht');
  await app.takesPicture('festival');
  await app.pressId('filter-locations-button');
  await app.pressId('filter-Muziek');
  await app.takesPicture('festival-filters');
  await app.pressId('event-modal-go-back-button');
  await app.doesNotSee('De lichtvloot');
  await app.press('Het grote podium');
  await app.seesTitle('Reisadviezen');

  await app.press('Meer, tab');
  await app.press('Gratis artikelen uit populaire');
  await app.seesNative('WebView');
  await app.goesBack();

  await app.opensDeveloperMenu();
  for (const button of ['Test screens', 'Vibe test', 'Pretend a sign-in']) await app.press(button);
  for (let screens = 0; screens < 3; screens++) await app.goesBack();

  await app.press('Smart alerts');
  for (const button of ['Trevvo gebruiken', 'Volgende', 'Mock signin success', 'Mock permission granted']) {
    await app.press(button);
  }
  await app.sees('Trevvo staat aan');
  await app.takesPicture('trevvo-wizard');
  await app.pressId('close-button');

  await app.press('Locaties en reisgeschiedenis');
  await app.sees('Kopieer link');
  await app.takesPicture('trevvo-dashboard');
  await app.press('Scan QR-code');
  fireEvent(await app.seesNative('CameraView'), 'barcodeScanned', { data: 'trevvo-session:1' });
  await app.pressId('button-done');
  await app.seesTitle('Trevvo instellingen');
});
