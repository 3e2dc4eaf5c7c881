import type { StoreFactory } from '@/app/store/StoreComposition';
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';
import { slices } from './slices';

async function persistenceOfSlices() {
  const { injector } = await startTestApp();
  const factories = Object.entries(slices) as [string, StoreFactory<object>][];
  return factories.map(([member, factory]) => ({ member, ...injector.resolve(factory).reducer.persistence }));
}

test('each record keeps the name under which phones already hold it', async () => {
  const oddNames = (await persistenceOfSlices()).filter(({ member, key }) => key !== `@veluno-redux/${member}`);
  expect(oddNames.map(({ key }) => key)).toEqual(['@veluno-redux/barcode', ' @veluno-redux/multiTicketing']);
});

test('what is worth money or tells of a person stays out of plain storage', async () => {
  const encrypted = (await persistenceOfSlices()).filter(({ storage }) => storage !== plainStorage);
  expect(encrypted.map(({ member }) => member)).toEqual([
    'barcodes',
    'invoice',
    'mijnVeluno',
    'stopwise',
    'multiTicketing',
    'orders',
    'emv',
  ]);
});
