import { walk } from './harness/walk';

walk('a tester goes through the developer tools', async ({ app }) => {
  await app.open();
  await app.opensDeveloperMenu();

  await app.press('Other');
  await app.press('Toggle full brightness');
  await app.goesBack();

  await app.press('Notifications');
  await app.press('Schedule link EMV reminder');
  await app.answersAlert('Scheduled in 10 seconds', 'OK');
  await app.goesBack();

  await app.press('Debug info');
  await app.sees('"id": "test-emv-reminder"');
  await app.goesBack();

  await app.press('Test screens');
  await app.press('Vibe test');
  await app.press('Refresh vid');
  await app.sees('temp_vid');
  await app.goesBack();

  await app.press('Query cache test');
  await app.sees('success: true');
  await app.goesBack();

  await app.press('Barcode tickets test');
  await app.types('VERLOPEN', 'action code');
  await app.press('reserveer');
  await app.answersAlert('Reserveer fout', 'OK');
  await app.goesBack();

  await app.press('Tiled map markers test');
  await app.sees('52.08x5.13');
  await app.goesBack();
  await app.goesBack();

  await app.press('Clear data');
  await app.press('Restart onboarding');
  await app.sees('Overslaan');
});
