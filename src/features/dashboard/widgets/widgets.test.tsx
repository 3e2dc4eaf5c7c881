/*
 * Tests two parts of the dashboard by what they put on screen. The ferry cases run a test app
 * against a test gateway that is told what to answer, and check the message and the way on. The
 * journey cases draw a single row from a planned journey with a few fields changed, and check its
 * texts and colours.
 */
import { screen } from '@testing-library/react-native';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { ferryStore } from '@/features/departures/public/ferry/ferryStore';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway } from '../../../../gateway/testGateway';
import { FerryWidget } from './FerryWidget';
import { JourneyDetail } from './routes/JourneyDetail';

// Each row holds the expected text, the label of the way on and the gateway's answer. Only
// NoVisitsFound is expected to offer another departure point; the other two offer a retry.
test.each([
  [/due to a network error/, 'Try again', 'broken connection' as const],
  [/Could not find departure times/, 'Try again', { status: 400, body: { errorType: 'Unknown' } }],
  [
    /No departures found in the next hour/,
    'Select different departure point',
    { status: 404, body: { errorType: 'NoVisitsFound' } },
  ],
])('an empty ferry board says %s and offers "%s"', async (text, wayOn, answer) => {
  const gateway = await startTestGateway();
  // Ordered before the widget is drawn, so that the answer is in place when the first request
  // arrives.
  gateway.order('/travel-information/getVisits', answer);
  const app = await startTestApp({ gateway });
  app.store.dispatch(
    app.injector.resolve(ferryStore).actions.setDeparturePoint({ stopCode: 'quay', stopName: 'Quay' }),
  );

  await drawView(<FerryWidget />, app);

  await screen.findByText(text);
  expect(screen.getByText(wayOn)).toBeVisible();
  app.queryClient.clear();
  await gateway.close();
});

describe('a journey of a saved route', () => {
  // Has no real times, so each case adds just the deviation it is about. The cast is needed
  // because only some fields of a Journey are filled in.
  const planned = {
    departureDatetime: '2026-03-02T08:00:00+01:00',
    arrivalDatetime: '2026-03-02T08:28:00+01:00',
    durationInMinutes: 28,
    legs: [],
  } as Partial<Journey> as Journey;
  const draw = (changes: Partial<Journey>) =>
    drawView(<JourneyDetail journey={{ ...planned, ...changes }} onPress={() => {}} />);

  test('shows in red what a delay has changed', async () => {
    await draw({ arrivalRealDateTime: '2026-03-02T08:32:00+01:00' });
    expect(screen.getByText('08:32')).toHaveStyle({ color: Colors.warningRed });
    expect(screen.getByText('0:32')).toHaveStyle({ color: Colors.warningRed });
    expect(screen.getByText('08:00')).not.toHaveStyle({ color: Colors.warningRed });
  });

  test('shows only its planned times when it is cancelled', async () => {
    await draw({ isCancelledJourney: true, arrivalRealDateTime: '2026-03-02T08:32:00+01:00' });
    // The anchors and the \D+ leave no room for other digits in the row, so a real arrival of
    // 08:32 showing up anywhere would fail the match.
    expect(screen.getByTestId('journey-button')).toHaveTextContent(/^08:00\D+08:28Cancelled$/);
  });
});
