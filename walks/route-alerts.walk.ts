import { screen } from '@testing-library/react-native';
import { walk } from './harness/walk';

walk('a pressed alert starts the app at its disruptions, and the traveller changes the alerts', async ({ app }) => {
  await app.opensByNotification({
    title: 'Werkzaamheden',
    body: 'Tram 3 rijdt volgende week om.',
    data: { type: 'Pingel', disruptionCategory: 'gepland' },
  });
  await app.seesId('disruptions-screen');
  expect(screen.getByRole('button', { name: 'Toekomstig' })).toBeSelected();
  await app.goesBack();
  await app.sees('Huidige locatie');

  await app.followsLink('velunoapp://menu/pingel');
  await app.pressId('notify');
  // This phone's build has no files of Firebase.
  await app.sees('geen pushmeldingen');
  await app.takesPicture('route-alerts');
  await app.press('Kies periode');
  await app.takesPicture('route-alerts-period');
  await app.press('Ochtendspits');
  await app.press('Selecteer alle lijnen: Metro');
  await app.sees('Deselecteer alle lijnen');

  await app.press('Kies periode');
  await app.sees('Kies een tijdsperiode');
  await app.followsLink('velunoapp://departures');
  await app.doesNotSee('Kies een tijdsperiode');
});
