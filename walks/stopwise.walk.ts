import { walk } from './harness/walk';

walk('a traveller in a wheelchair reads why a quay has its score', async ({ app }) => {
  await app.open('velunoapp://menu/stopwise');
  await app.press('Toon mijn persoonlijke Stopmaat');
  await app.press('Elektrische rolstoel');
  await app.takesPicture('stopwise');

  await app.followsLink('velunoapp://departures');
  await app.types('Kaapstanderweg');
  await app.press(/^Kaapstanderweg/);
  await app.pressId('tab-button-1');
  await app.pressId(/^quay-.*-pressable$/);
  await app.sees('Breedte van de halte');
  await app.seesId('quay-feedback');
  await app.takesPicture('quay');

  await app.press('Info: Breedte van de halte');
  await app.seesId('explanation-picture');
  await app.takesPicture('quay-explanation');
});
