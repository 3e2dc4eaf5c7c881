import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { walk } from './harness/walk';

walk('a traveller plans between two places and opens a journey', async ({ app }) => {
  await app.open();
  await app.sees('Huidige locatie');
  await app.takesPicture('home');

  // The tab bar keeps clear of Android's button bar, and so must a picker that covers it.
  expect(screen.queryByTestId('behind-button-bar')).toBeNull();
  await app.pressId('route-location-from');
  await app.seesId('text-input');
  expect(screen.queryAllByTestId('behind-button-bar')).toHaveLength(Platform.OS === 'android' ? 1 : 0);
  await app.goesBack();

  await app.pickPlace('from', 'Lindenpark');
  await app.pickPlace('to', 'Stadion Zuiderkruis');

  await app.press(/Vertrek: ?Nu/);
  await app.seesNative('RNDatePicker');
  await app.takesPicture('moment');
  await app.press('Selecteren');

  await app.press('Plan je reis');
  await app.seesJourneys();
  await app.takesPicture('journeys');
  await app.pressId('trip-summary-btn');
  await app.sees('De prijs van de reis');
  await app.seesNative('RNMapsMarker');
  await app.takesPicture('journey');

  await app.goesBack();
  await app.seesJourneys();
});
