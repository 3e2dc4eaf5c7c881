import { walk } from './harness/walk';

walk('the link that opens the app for the first time leads on after the onboarding', async ({ app }) => {
  await app.openFirstTime('velunoapp://tickets/mine');
  await app.press('Overslaan');
  await app.sees('Hier vind je al je tickets');
  await app.goesBack();
  await app.sees('Plan je reis');
});
