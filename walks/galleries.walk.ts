import { walk } from './harness/walk';

const galleries = ['Buttons overview', 'Icons overview', 'Typography overview', 'Markdown test', 'Bottomsheet test'];

walk('links and tabs lead through the app, and every gallery opens', async ({ app }) => {
  await app.open('velunoapp://map');
  await app.seesNative('RNMapsMapView');
  for (const tab of ['Vertrektijden', 'Tickets']) await app.press(tab);
  await app.followsLink('velunoapp://menu');
  await app.opensDeveloperMenu();
  await app.press('Test screens');
  for (const gallery of galleries) {
    await app.press(gallery);
    await app.seesNative('RNSScreen');
    await app.goesBack();
  }
});
