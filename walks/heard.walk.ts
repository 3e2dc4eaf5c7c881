import { Platform } from 'react-native';
import { ScreenReader } from './harness/ScreenReader';
import { walk } from './harness/walk';

walk('a traveller who hears the app leaves a dialog and follows a journey', async ({ app }) => {
  const reader = new ScreenReader();
  await app.open('velunoapp://tickets/travel');
  await app.press('Ik heb een actiecode');
  await app.types('gebruikt');
  await app.press('Bevestigen');
  await reader.says('Deze actiecode is al gebruikt');
  if (Platform.OS === 'ios') await reader.escapes();
  else await app.press('Sluiten');
  await app.doesNotSee('Deze actiecode is al gebruikt');

  await app.press('Reisplanner, tab');
  await app.pickPlace('from', 'Lindenpark');
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.press('Plan je reis');
  await reader.reads(/^Vertrek \d\d:\d\d.*\. Aankomst \d\d:\d\d.*\. \d+ minuten\. /m);
  await app.pressId('trip-summary-btn');
  await reader.reads(/^Vertrek, Lindenpark, \d\d:\d\d/m);
});
