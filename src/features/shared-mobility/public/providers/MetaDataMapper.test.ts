/*
 * Feeds the mapper a small CMS page with two providers, where Check is sound and Donkey Republic
 * takes the fault of each test. The id 'gone' is on purpose not among the entries.
 */
import { MetaDataMapper } from './MetaDataMapper';

const link = (id: string) => ({ sys: { id } });
const moped = {
  modality: 'PublicMoped',
  howItWorks: [link('step'), link('gone')],
  fareInfo: 'By the minute',
  minimumFare: 1,
  fares: '| |',
};

/**
 * The given fields are spread over sound content, so an empty object leaves both providers whole.
 */
function providersWith(donkeyFields: object) {
  const items = [
    { ...link('1'), fields: { brand: 'donkey republic', modality: [link('faulty')] } },
    { ...link('2'), fields: { brand: 'check', modality: [link('moped'), link('gone')] } },
  ];
  const Entry = [
    { ...link('faulty'), fields: { ...moped, ...donkeyFields } },
    { ...link('moped'), fields: moped },
    { ...link('step'), fields: { title: 'Unlock', image: link('gone') } },
    { ...link('untitled'), fields: {} },
  ];
  return new MetaDataMapper({ items, total: 2, includes: { Entry, Asset: [] } }).mapToMetaData();
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('links that lead nowhere are passed over', () => {
  const providers = providersWith({});
  // The page spells the brands in lower case; the keys have the app's spelling.
  expect([...providers.keys()]).toEqual(['Donkey Republic', 'Check']);
  // toEqual ignores undefined properties, so the step's absent description and image needn't be
  // listed.
  expect(providers.get('Check')?.modalities).toEqual([
    { ...moped, modality: 'publicMoped', howItWorks: [{ title: 'Unlock' }] },
  ]);
});

test.each([{ minimumFare: 0 }, { modality: 'publicCar' }, { howItWorks: [link('untitled')] }])(
  'a provider with %j is left out, and no other',
  (fault) => expect([...providersWith(fault).keys()]).toEqual(['Check']),
);
