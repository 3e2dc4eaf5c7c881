import { fireEvent, screen } from '@testing-library/react-native';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { getLocations } from '@/app/travel-information/travelInformation';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { theCity } from '../../../../gateway/city/theCity';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { EditFavoritePickerLocationModal } from './EditFavoritePickerLocationModal';

jest.mock('@/design-system/map/Map', () => ({ Map: () => null }));

let gateway: TestGateway;
beforeAll(async () => {
  gateway = await startTestGateway();
  // Going back from the only screen there is.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

async function openEditor(query: string) {
  const app = await startTestApp({ gateway });
  const [location] = await getLocations({ query });
  const params = { options: { mode: 'add' as const, location: location as JourneyAdviceLocation } };
  await drawView(
    <EditFavoritePickerLocationModal route={{ key: '', name: 'editFavoritePickerLocationModal', params }} />,
    app,
  );
  return app;
}

test.each([
  ['Lakenpoort', expect.stringMatching(/^St/), () => theCity().stops.find(({ name }) => name === 'Lakenpoort')!.code],
  ['Zwembad De Fuut', 'Attraction', () => undefined],
])('%s is kept with the type and the stop code that go with it', async (name, favoriteType, stopCode) => {
  const { store } = await openEditor(name);
  fireEvent.press(await screen.findByTestId('add-favorite-location'));
  expect(store.getState().locations.favorites).toMatchObject([
    { displayName: name, favoriteType, stopCode: stopCode() },
  ]);
});

test('a stop whose code can’t be looked up is not offered for keeping', async () => {
  gateway.order('/travel-information/getStopsByCircle', 'broken connection');
  await openEditor('Lakenpoort');
  await screen.findByText('A network error has occurred.');
  expect(screen.queryByTestId('edit-favorite-view')).toBeNull();
});
