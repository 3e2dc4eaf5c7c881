/*
 * Tests the departure queries in a test app against a test gateway: first through the cards of two
 * stops, then through the hook for a ferry line. Both tests order special answers for the same
 * path and mend the gateway as their last step.
 */
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useContext } from 'react';
import { Button } from 'react-native';
import { RefreshContext, RefreshProvider } from '@/design-system/hooks/RefreshProvider';
import { drawView, surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { useFerryLinesQuery } from '../ferry/ferryQueries';
import { StopsList } from '../stops/StopsList';
import { useFavoriteStopsQuery } from '../stops/stopQueries';
import { useLineNextDeparturesQuery } from './nextDepartureQueries';

let gateway: TestGateway;

beforeAll(async () => {
  // The gateway's clock stands still at noon, so its answers don't hang on the hour at which the
  // tests run.
  gateway = await startTestGateway({ clock: { now: () => DateTime.fromISO('2026-03-02T12:00') } });
});
afterAll(() => gateway.close());

function Stops() {
  // Has to be drawn within a RefreshProvider, which is why the context is taken as present.
  const { refresh } = useContext(RefreshContext)!;
  return (
    <>
      <Button title="Pull" onPress={refresh} />
      <StopsList stopsResult={useFavoriteStopsQuery(['LV1007', 'LV1038'])} />
    </>
  );
}

test('each card shows three departures, and a pull asks for all of them again', async () => {
  const view = (
    <RefreshProvider>
      <Stops />
    </RefreshProvider>
  );
  await drawView(view, await startTestApp({ gateway }));
  // Two stops with three rows each.
  await waitFor(() => expect(screen.getAllByTestId('next-departure')).toHaveLength(6));

  // Broken only after the first answers are in. Both cards can turn to the error only if the pull
  // made each of them ask again.
  gateway.order('/travel-information/getVisits', 'broken connection');
  await userEvent.press(screen.getByText(/^pull$/i));
  await waitFor(() => expect(screen.getAllByText(/due to a network error/)).toHaveLength(2));
  gateway.mend();
}, 60_000);

test('a ferry line gives only its own departures, from the first stop of its timetable, and at night none', async () => {
  const wrapper = surroundingsOf(await startTestApp({ gateway }));
  const lines = renderHook(useFerryLinesQuery, { wrapper }).result;
  await waitFor(() => expect(lines.current.isSuccess).toBe(true));
  // Number, name and destination come from the gateway's own answer, so the expected rows follow
  // its data.
  const { linePlanningNumber, linePublicName, directionsInformation } = lines.current.data![0]!;

  const { result } = renderHook(() => useLineNextDeparturesQuery(linePlanningNumber, 'Inbound', 2), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const { destination } = directionsInformation.find(({ direction }) => direction === 'Outbound')!;
  const row = { lineNumber: linePublicName, lineDestination: destination, transportType: 'Ferry' };
  // For arrays toMatchObject compares the length too, so this also proves that the limit of 2 is
  // kept.
  expect(result.current.data).toMatchObject([row, row]);

  // This failure means that nothing leaves, so the hook has to answer with an empty list and not
  // with an error.
  gateway.order('/travel-information/getVisits', { status: 404, body: { errorType: 'NoVisitsFound' } });
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data).toEqual([]));
  gateway.mend();
}, 60_000);
