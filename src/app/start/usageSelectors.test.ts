import { MatomoDimensionsService } from '@/app/analytics/MatomoDimensionsService';
import { UsageSelectors } from '@/app/analytics/UsageSelectors';
import { restored } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { startTestApp } from '@/testing/startTestApp';
import { slices } from './slices';
import { usageSelectors } from './usageSelectors';

test.each<[member: keyof RootState, holds: object, yes: string[]]>([
  ['stopwise', { isEnabled: true }, ['dimension1']],
  ['widgets', { widgets: ['ferry', 'route'] }, ['dimension2']],
  ['widgets', { widgets: ['ferry'] }, []],
  ['pingel', { notify: true, lines: ['14'], timeslots: ['0700-0900'] }, ['dimension4']],
  ['pingel', { notify: true, lines: ['14'], timeslots: [] }, []],
  ['emv', { bearers: [{ xBot: 'card' }] }, ['dimension5']],
  ['mijnVeluno', { token: 'access', refreshToken: 'refresh' }, ['dimension6']],
  ['mijnVeluno', { token: 'access' }, []],
  ['settings', { hasLocationPermission: true }, ['dimension7']],
  ['barcodes', { purchases: [{ id: 'ticket' }] }, ['dimension8']],
  ['multiTicketing', { reservations: [{ id: 'reservation' }] }, ['dimension8']],
  ['settings', { OVChipcardNumber: '3528000000000000' }, ['dimension9']],
  ['settings', { OVChipcardNumber: '' }, []],
  ['settings', { hasNotificationPermission: true }, ['dimension11']],
])('with %s holding %j, analytics hears "Ja" for %j', async (member, holds, yes) => {
  const { injector, store } = await startTestApp();
  injector.bindTo(UsageSelectors, usageSelectors(injector));
  const { key } = injector.resolve<ReturnType<(typeof slices)[typeof member]>>(slices[member]).reducer.persistence;
  store.dispatch(restored({ key, state: { ...store.getState()[member], ...holds } }));

  const dimensions = Object.entries(injector.resolve(MatomoDimensionsService).getQueryParameters());
  expect(dimensions.filter(([, value]) => value === 'Ja').map(([name]) => name)).toEqual(yes);
});
