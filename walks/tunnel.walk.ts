import { timeoutManager } from '@tanstack/react-query';
import { walk } from './harness/walk';

walk('the stops that a tunnel kept away come as soon as the phone is back online', async ({ app, gateway }) => {
  // Without the attempts of every half minute, only the phone's own word can bring them.
  jest.spyOn(timeoutManager, 'setInterval').mockReturnValue(0);
  gateway.order('/travel-information', 'broken connection');
  await app.goesOnline(false);
  await app.open('velunoapp://departures');
  await app.sees('Geen haltes gevonden door een netwerkfout');

  gateway.mend();
  await app.goesOnline(true);
  await app.sees('Zoutwaag');
});
