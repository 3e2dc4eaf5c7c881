/*
 * Checks the floor plan screen and its service against one test gateway shared by the tests. The
 * table orders an answer, draws the screen in a new app and compares all its texts in order, so
 * headings, plans and messages are tested together. The last test leaves out the screen and
 * downloads each file.
 */
import { screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { FloorPlansService } from '../public/floor-plans/FloorPlansService';
import { FloorPlansScreen } from './FloorPlansScreen';

let gateway: TestGateway;
beforeAll(async () => {
  gateway = await startTestGateway();
});
// The gateway outlives each test, and the last one asks it for floor plans without ordering an
// answer.
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

/**
 * A plan refers to its group by id only; the title comes from the matching entry in groups.
 */
const plan = (title: string, id: string) => ({
  sys: { id: title },
  fields: { title, url: title, group: { sys: { id } } },
});
const group = (id: string, title?: string) => ({ sys: { id }, fields: { title } });

// In the first row 'arena' precedes 'Zoo', so the order ignores case. Group 'n' has no title, so
// 'Depot' comes last, under 'Unknown'.
test.each([
  {
    name: 'plans stand by title in their groups, those of a nameless group last',
    items: [plan('Zoo', 'w'), plan('Depot', 'n'), plan('arena', 'w')],
    groups: [group('n'), group('w', 'West')],
    texts: ['West', 'arena', 'Zoo', 'Unknown', 'Depot'],
  },
  {
    name: 'one plan without its group fails all',
    items: [plan('Zoo', 'x')],
    groups: [group('w', 'West')],
    texts: ['Oops, something went wrong. Please try again.', 'Try again'],
  },
  { name: 'an empty answer is no failure', items: [], groups: [], texts: ['No floor plans were found'] },
])('$name', async ({ items, groups, texts }) => {
  // Must come before the draw, which starts the request.
  gateway.order('/cms/floor-plans', { status: 200, body: { items, total: items.length, includes: { Entry: groups } } });
  await drawView(<FloorPlansScreen />, await startTestApp({ gateway }));
  const shown = await screen.findAllByText(/./);
  expect(shown.map(({ props }) => String(props.children))).toEqual(texts);
});

test('every plan of the gateway is a PDF file', async () => {
  const { injector } = await startTestApp({ gateway, language: 'nl' });
  const { plans } = await injector.resolve(FloorPlansService).getFloorPlans();
  const files = await Promise.all(plans.map(async ({ url }) => (await fetch(url)).text()));
  // The set folds equal beginnings into one. Without plans it would be empty, and the test would
  // fail too.
  expect(new Set(files.map((file) => file.slice(0, 4)))).toEqual(new Set(['%PDF']));
});
