import { waitFor } from '@testing-library/react-native';
import { documentDirectory, readDirectoryAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { bankCards } from '../gateway/bank-cards/bankCards';
import { walk } from './harness/walk';

walk('a traveller links a card after its reminder, downloads its trips and removes it', async ({ app }) => {
  await app.open('velunoapp://menu/emv-my-bearers');
  for (const answer of ['Betaalpas koppelen', 'al gereisd', 'vandaag gereisd', 'Help me herinneren']) {
    await app.press(answer);
  }
  await app.answersAlert('Notificatie toegevoegd', 'OK');
  await app.press('Ik begrijp het');
  await app.goesBack();

  await app.tapsNotification('Koppelen betaalpas');
  await app.press('Naar code invullen');
  await app.types(bankCards.forgetful.referenceCode, 'Referentiecode');
  await app.types('4,64', 'Betaald bedrag');
  await app.takesPicture('bank-card-code');
  await app.press('Vind mijn reis');
  await app.sees('Jouw laatste 2 reizen');
  await app.press('Betaalpas opslaan');
  await app.press('Wat voor betaalpas');
  await app.press('Smartwatch');
  await app.types('Noor', 'Naam');
  await app.press('Groen');
  await app.takesPicture('bank-card-save');
  await app.press(/^Opslaan$/);
  await app.sees('Gelukt, je smartwatch is opgeslagen!');
  await app.press('Sluiten');
  await app.seesId('bearer-trip');
  await app.takesPicture('bank-card-trips');

  await app.press('Download');
  await app.takesPicture('bank-card-download');
  await app.pressId('download-button');
  const fileName = 'VELUNO 2026-02-02 - 2026-03-02.pdf';
  if (Platform.OS === 'android') {
    await app.answersAlert('Download voltooid', 'OK');
    expect(ReactNativeBlobUtil.android.addCompleteDownload).toHaveBeenCalledWith(
      expect.objectContaining({ path: `/storage/Download/${fileName}`, showNotification: true }),
    );
  } else {
    const offered = `${documentDirectory}${encodeURIComponent(fileName)}`;
    await waitFor(() => expect(shareAsync).toHaveBeenCalledWith(offered, expect.anything()));
    await waitFor(async () => expect(await readDirectoryAsync(documentDirectory!)).not.toContain(fileName));
  }
  await app.pressId('modal-go-back-button');

  await app.press('Wijzig');
  await app.press('Verwijder pas');
  await app.answersAlert('deze betaalpas wilt verwijderen', 'Verwijder');
  await app.sees('Nog geen betaalpas gekoppeld');
});
