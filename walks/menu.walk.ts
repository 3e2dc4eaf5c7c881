import { walk } from './harness/walk';

walk('a new traveller goes through the onboarding and finds help in the menu', async ({ app, allowComplaint }) => {
  await app.openFirstTime();
  for (const page of [
    'Welkom',
    'Plan snel',
    'Actuele vertrektijden',
    'Een Pingel',
    'Koop je tickets',
    'Reizen met OVpay',
  ]) {
    await app.sees(page);
    await app.takesPicture(`onboarding-${page}`);
    await app.press('Volgende');
  }
  await app.sees('Plan je reis');

  await app.press('Meer, tab');
  await app.takesPicture('menu');
  await app.press('Klantenservice');
  await app.press('Geld terug bij vertraging');
  await app.sees('de helft van de ritprijs');
  await app.takesPicture('question');
  await app.goesBack();
  for (const maker of ['Ostra', 'Varendal']) {
    await app.press(`door ${maker}`);
    await app.seesId(`about${maker}`);
    await app.pressId('close-button');
  }
  await app.goesBack();

  await app.press('Plattegronden');
  await app.press('Lindervoort Centraal');
  // An iPhone doesn't find a kept document back whose name has a percent sign.
  expect((await app.seesNative('Pdf')).props.source.cacheFileName).toMatch(/^Lindervoort\w+\.pdf$/);
  await app.pressId('modal-go-back-button');
  await app.goesBack();
  await app.opensDeveloperMenu();
  await app.goesBack();
  await app.press('Nieuws en aanbiedingen');
  await app.sees('Nieuwe trams');
  await app.takesPicture('news');
  allowComplaint(/Shortened: "De eerste van twintig/); // The whole message is a press away.
  await app.goesBack();

  await app.press('Voorkeuren aanpassen');
  await app.takesPicture('preferences');
  await app.press('Taal');
  await app.pressId('language-selector-en');
  await app.sees('Plan your trip');
});
