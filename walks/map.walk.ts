import { act, screen } from '@testing-library/react-native';
import type { PhoneTraveller } from './harness/PhoneTraveller';
import { walk } from './harness/walk';

walk('a traveller reads the departures of a stop on the map, and swipes to an own tile', async ({ app }) => {
  await app.open('velunoapp://map');
  await app.seesId('stop-marker');
  await app.press(/^Zoutwaag/);
  await app.seesId('current-stop-marker');
  await app.seesId('next-departures-list');
  // The list makes way for the stop.
  await app.doesNotSee('Servicepunten');
  await app.takesPicture('map-stop');

  await app.press('Highlights');
  await app.pressId('swipe-demo');
  await app.takesPicture('swipe-planner');
  await app.press('Bewerk');
  await app.press('Zoutwaag');
  await app.press('Eigen locatie toevoegen');
  await app.types('Honingbos');
  await app.press('Honingbos');
  await app.types('Oma', 'Geef de locatie een naam');
  await app.takesPicture('own-tile');
  await photographs(app);
  await app.pressId('addButton');
  await app.press('Oma');
  await app.press('Gereed');

  await swipes([90, 90], [90, 300]);
  await app.seesJourneys();
  expect(screen.getByTestId('route-location-to')).toHaveTextContent(/Oma/);
});

/** The first time, the traveller refuses the camera. */
async function photographs(app: PhoneTraveller): Promise<void> {
  const picker = require('expo-image-picker');
  picker.getCameraPermissionsAsync.mockResolvedValueOnce({ granted: false, canAskAgain: true });
  picker.requestCameraPermissionsAsync.mockResolvedValueOnce({ granted: false });
  await app.lookAwayAndBack();
  await app.press('Camera');
  await app.sees('cameratoestemming nodig');

  await app.lookAwayAndBack();
  await app.doesNotSee('cameratoestemming nodig');
  await app.press('Camera');
  await app.seesId('own-tile-image');
}

async function swipes(...points: [x: number, y: number][]): Promise<void> {
  const { fireGestureHandler, getByGestureTestId } = require('react-native-gesture-handler/jest-utils');
  const [first, ...others] = points.map(([x, y]) => ({ x, y }));
  await act(async () => fireGestureHandler(getByGestureTestId('swipe'), [first, first, ...others, others.at(-1)]));
}
