/*
 * Draws the view for today against a test gateway and checks which groups and messages appear. The
 * gateway is shared by the whole file, while each test gets a new app; draw() may be called
 * several times in one test, each time with its own search text and filters.
 */
import { cleanup, screen, waitFor } from '@testing-library/react-native';
import type { DisruptionsFilters } from '@/app/settings/SettingsState';
import { settingsStore } from '@/app/settings/settingsStore';
import { drawView } from '@/testing/drawView';
import { startTestApp, type TestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { DisruptionsNowView } from './DisruptionsNowView';

const linesPath = '/travel-information/getDisruptions';
let gateway: TestGateway;
let app: TestApp;

beforeAll(async () => {
  gateway = await startTestGateway();
});
beforeEach(async () => {
  app = await startTestApp({ gateway });
});
afterEach(() => {
  // An answer ordered by one test would otherwise still be given in the next.
  gateway.mend();
  cleanup();
  app.queryClient.clear();
});
afterAll(() => gateway.close());

async function draw(searchText = '', filters: Partial<DisruptionsFilters> = {}) {
  // Takes down the former drawing and forgets its answers. Without this the list would still count
  // as fresh for a minute, and a newly ordered answer would not be asked for.
  cleanup();
  app.queryClient.clear();
  const { actions, selectors } = app.injector.resolve(settingsStore);
  const value = { ...selectors.disruptionsFilters(app.store.getState()), ...filters };
  app.store.dispatch(actions.setSetting({ setting: 'disruptionsFilters', value }));
  await app.persistor.flush('settings');
  await drawView(<DisruptionsNowView searchText={searchText} />, app);
  // The button stands outside the lists, so finding it says that the view is drawn, not that the
  // answers are in. The tests therefore wait for their own texts and groups.
  await screen.findByTestId('report_button');
}

test('a quiet day, a search without result and a failure each look their own way', async () => {
  gateway.order(linesPath, { status: 200, body: [] });
  await draw();
  await screen.findByText('No disruptions at this moment');

  await draw('nowhere');
  await screen.findByText('Disruptions public transport / Planned work and diversions');
  expect(screen.queryByTestId('no-disruptions-animation')).toBeNull();

  // The failure concerns the lines alone: the outages have a query of their own, so their elevator
  // group must still appear.
  gateway.order(linesPath, { status: 500 });
  await draw();
  await screen.findByTestId('failed-to-load-lumora');
  expect(screen.queryByTestId('no-disruptions-animation')).toBeNull();
  expect(await screen.findByTestId('elevator-disruptions')).toBeTruthy();
});

// Excluding Unexpected takes the escalators and elevators away as well, since the view draws
// outages together with that category.
test.each<[Partial<DisruptionsFilters>, string[]]>([
  [{ excludedConveyanceTypes: ['Elevator'] }, ['unexpected', 'planned', 'escalator']],
  [{ excludedDisruptionCategories: ['Unexpected'] }, ['planned']],
  [{ excludedDisruptionCategories: ['Planned'] }, ['unexpected', 'escalator', 'elevator']],
])('the filters %j leave the groups %j', async (filters, groups) => {
  await draw('', filters);
  // Picks the ids that end in "-disruptions" and don't begin with "no-", in the order of drawing,
  // so the comparison below checks the order of the groups too.
  const shown = () => screen.queryAllByTestId(/^(?!no-).*-disruptions$/).map(({ props }) => props.testID);
  await waitFor(() => expect(shown()).toEqual(groups.map((name) => `${name}-disruptions`)));
});
