import { waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { getCalendars } from 'expo-localization';
import { widgetNames } from '@/features/dashboard/public/widgetNames';
import { walk } from './harness/walk';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));

walk('a traveller fills the home screen with widgets, a card and a ferry', async ({ app }) => {
  await app.open();
  await app.press('Widgets toevoegen');
  for (const name of widgetNames) await app.pressId(`unused-widget-${name}`);
  await app.seesId(`used-widget-${widgetNames.at(-1)}`);
  await app.takesPicture('widgets');
  await app.goesBack();
  await app.sees('Je hebt nog geen favoriete routes');
  await app.seesId(/^nearby-stop-/);
  await app.takesPicture('home-new');

  await app.press('OV-chipkaart koppelen');
  await app.types('3528041277903165');
  await app.press('Opslaan');
  await app.goesBack();
  await app.sees('Jouw saldo');

  await app.pressId('select-departure-button');
  await app.press('Waterpoort');
  await app.seesId('ferry-countdown');

  await app.opensDeveloperMenu();
  await app.followsLink('velunoapp://planner/dashboard');
  await app.press('Storm op komst');
  await app.sees('De veren varen mogelijk niet');
  await app.takesPicture('home-notice');

  const fliesTo = (timeZone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone }] as never);
  fliesTo('Europe/Amsterdam');
  await app.lookAwayAndBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();
  fliesTo('Europe/London');
  await app.lookAwayAndBack();
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalled());
});
