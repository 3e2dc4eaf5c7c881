import { fireEvent } from '@testing-library/react-native';
import { sampleEmail } from '../gateway/account/sampleCustomer';
import { readGatewaySetting } from '../scripts/settings';
import { walk } from './harness/walk';

walk('a customer logs in, goes through the account and logs out', async ({ app, clock, allowComplaint }) => {
  await app.open('velunoapp://menu/mijn-Veluno');
  await app.press('Account aanmaken');
  await app.types('noor', 'E-mailadres');
  await app.sees('is niet geldig');
  await app.takesPicture('account-new');
  await app.goesBack();

  await app.types(sampleEmail, 'E-mailadres');
  await app.types(readGatewaySetting('SAMPLE_ACCOUNT_PASSWORD'), 'Wachtwoord');
  await app.pressId('login-button');

  await app.press('chipkaarten');
  await app.press('Kaart toevoegen');
  await app.types('Oma', 'Kaartnaam');
  await app.types('3528111122223333', 'OV-chipkaart nummer');
  await app.pressId('add-card');
  await app.sees('3528 1111 2222 3333');
  await app.takesPicture('account-cards');
  await app.goesBack();

  await app.press('Mijn reishistorie');
  await app.press('Selecteer je');
  await app.press('Flex Altijd Korting');
  await app.seesId(/^TripView_/);
  await app.takesPicture('account-trips');
  await app.goesBack();

  await app.press('Mijn facturen');
  await app.seesId(/^download_/);
  await app.takesPicture('account-invoices');
  clock.moveOn({ minutes: 20 });
  allowComplaint(/invoice-pdf.* 403|Not authorized/); // The access token has expired by now.
  await app.press('Factuur inzien');
  expect((await app.seesNative('Pdf')).props.source.uri).toMatch(/^data:application\/pdf;base64,JVBER/);
  await app.pressId('modal-go-back-button');
  await app.goesBack();

  await app.press('Mijn bestellingen');
  const site = await app.seesNative('WebView');
  const { uri, headers } = site.props.source;
  expect(await (await fetch(uri, { headers })).text()).toContain('Flex Basis');
  fireEvent(site, 'navigationStateChange', { url: uri.replace('cardproduct/', '') });

  await app.press('Mijn reiskosten notificaties');
  await app.press('Wijzig');
  await app.types('80', 'Bedrag per maand');
  await app.pressId('confirm-button');
  await app.sees('80,00');
  await app.takesPicture('account-travel-costs');
  await app.goesBack();

  await app.press('Mijn gegevens');
  await app.sees('De nieuwsbrief');
  await app.pressId('edit-button');
  await app.types('Nora', 'Voornaam');
  await app.goesBack();
  await app.answersAlert('Wijzigingen weggooien?', 'Verder bewerken');
  await app.pressId('edit-button');
  await app.sees('Nora');
  await app.takesPicture('account-personal-data');
  await app.goesBack();

  await app.press('Log uit');
  await app.sees('Inloggen MijnVeluno');
  const files = require('expo-file-system/legacy');
  expect(await files.readDirectoryAsync(files.cacheDirectory)).toEqual([]);
});
