import { walk } from './harness/walk';

walk('a traveller filters the disruptions and opens one that is to come', async ({ app }) => {
  await app.open();
  await app.pressId('open-disruptions-pressable');
  await app.seesId('planned-disruptions');
  await app.sees('Meld een storing');
  await app.takesPicture('disruptions');

  await app.pressId('filter-button');
  await app.pressId('toggle-Bus');
  await app.takesPicture('disruption-filters');
  await app.press('Filters toepassen');
  await app.sees('1 filter geselecteerd');

  await app.press('Toekomstig');
  await app.pressId(/^disruption-card-/);
  await app.seesTitle('Storing details');
  await app.sees('Toelichting');
  await app.takesPicture('disruption');
});
