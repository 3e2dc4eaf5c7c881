/*
 * Checks the ferry choice from store to prompt: the bare reducer, a record restored from storage,
 * the filter on ferry lines, and the prompt in a running app. The first and third need no app,
 * since they call plain functions.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { TimeTableLine } from '@/app/travel-information/line';
import type { TransportType } from '@/app/travel-information/transportType';
import { widgetsStore } from '@/features/dashboard/public/widgetsStore';
import { plainStorage } from '@/platform/storage/plainStorage';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { DepartureFerryCTA } from './DepartureFerryCTA';
import { filterLines } from './ferryQueries';
import { ferryStore } from './ferryStore';

const stop = { stopCode: 'LV1', stopName: 'Waterpoort' };

/**
 * Holds just the fields that filterLines reads; the cast hides the rest.
 */
function line(linePublicName: string, modes: TransportType[] = ['Ferry']): TimeTableLine {
  return { linePublicName, modalities: modes.map((transportType) => ({ transportType })) } as TimeTableLine;
}

test('a stop and a line replace each other, and only a line has a direction to switch', () => {
  const { reducer, actions } = ferryStore();
  // Feeds the actions one by one to the reducer, from its initial state.
  const after = (...done: Parameters<typeof reducer>[1][]) => done.reduce(reducer, reducer.initialState);
  const chooseStop = actions.setDeparturePoint(stop);
  const chooseLine = actions.setLine({ line: line('V1'), direction: 'Inbound' });
  const turn = actions.switchLineDirection();
  // The line chosen last clears the stop, and the turn makes Inbound Outbound.
  expect(after(chooseStop, chooseLine, turn)).toMatchObject({ departureStop: null, line: { direction: 'Outbound' } });
  // The stop chosen last clears the line, so the turn finds nothing to change.
  expect(after(chooseLine, chooseStop, turn)).toMatchObject({ departureStop: stop, line: null });
});

test('of an older record only the stop’s code and name are kept', async () => {
  // The town must go, and a line in this older form must come back as null.
  const record = { departureStop: { ...stop, town: 'Centrum' }, line: { name: 'V1' }, _persist: { version: 1 } };
  await plainStorage.setItem('persist:@veluno-redux/ferry', JSON.stringify(record));
  const { departureStop, line } = (await startTestApp({ keepsStorage: true })).store.getState().ferry;
  expect({ departureStop, line }).toEqual({ departureStop: stop, line: null });
});

test('ferry lines are those with nothing but ferries, by their numbers', () => {
  // V2 drops out because it also has a bus, and 5 because it is a tram. V10 tests the order by
  // number: sorted as text it would come before V7.
  const lines = [line('V7'), line('V10'), line('V2', ['Ferry', 'Bus']), line('V1'), line('5', ['Tram'])];
  expect(filterLines(lines).map(({ linePublicName }) => linePublicName)).toEqual(['V1', 'V7', 'V10']);
});

test('the widget goes first on the dashboard, also when its ferry can’t be looked up, and is offered once', async () => {
  const app = await startTestApp();
  // Another widget has to be there first, or the order in the list would prove nothing.
  app.store.dispatch(app.injector.resolve(widgetsStore).actions.toggleWidget('route'));
  await drawView(<DepartureFerryCTA props={{ stopCode: 'LV1' }} />, app);
  await userEvent.press(screen.getByTestId('ferry-widget-not-added-button'));
  await screen.findByTestId('ferry-widget-added-button');
  // The ferry stands before the route, and the stop is still null: adding the widget doesn't
  // depend on the lookup.
  expect(app.store.getState()).toMatchObject({
    widgets: { widgets: ['ferry', 'route'] },
    ferry: { departureStop: null },
  });

  // Drawn afresh on the same app, whose store now holds the widget, so the prompt must stay away.
  await drawView(<DepartureFerryCTA props={{ stopCode: 'LV1' }} />, app);
  expect(screen.queryByTestId('ferry-cta')).toBeNull();
}, 60_000);
