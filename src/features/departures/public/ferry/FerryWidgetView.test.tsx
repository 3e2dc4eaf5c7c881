/*
 * Checks the ferry board as a user meets it: the digits, the spoken labels and the switch button.
 * The countdown test runs on a fake clock and also counts the draws, the other two run in real
 * time.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { DateTime, type DurationLike } from 'luxon';
import { Profiler } from 'react';
import type { TimeTableLine } from '@/app/travel-information/line';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import type { NextDepartureProps } from '../next-departures/NextDepartureProps';
import { FerryWidgetView } from './FerryWidgetView';
import { ferryStore } from './ferryStore';

// Later tests wait for real presses and draws, which would hang on a clock that stands still.
afterEach(() => jest.useRealTimers());

/**
 * The delay is added to the planned time only, so a test can tell which of the two times a
 * countdown follows.
 */
function ferry(planned: DurationLike, delayMinutes = 0): NextDepartureProps {
  const plannedDepartureTime = DateTime.now().plus(planned);
  return {
    transportType: 'Ferry',
    lineNumber: 'V1',
    lineDestination: 'Werfkade',
    plannedDepartureTime,
    actualDepartureTime: plannedDepartureTime.plus({ minutes: delayMinutes }),
  } as NextDepartureProps;
}

const countdowns = () => screen.getAllByTestId('ferry-countdown').map(({ props }) => props.children);

test('three ferries count down together, the first to when it really leaves, and draw once a second', async () => {
  const app = await startTestApp();
  // Faked after the app has started and before the ferries are made, so no time passes between
  // setting a departure and drawing it.
  jest.useFakeTimers();
  const ferries = [
    ferry({ seconds: 67 }, 2),
    ferry({ minutes: 10 }, 2),
    ferry({ minutes: 62 }),
    ferry({ minutes: 70 }),
  ];
  const onCommit = jest.fn();
  await drawView(
    <Profiler id="board" onRender={onCommit}>
      <FerryWidgetView nextDepartures={ferries} stopName="Waterpoort" showSwitch={false} />
    </Profiler>,
    app,
  );
  // The first counts its delay: 67 seconds and 2 minutes make 03:07. The second ignores its delay
  // and shows the planned 10:00. 62 minutes show as 02:00, as hours are left out, and the fourth
  // ferry isn't drawn.
  expect(countdowns()).toEqual(['03:07', '10:00', '02:00']);
  expect(screen.getByLabelText('Departs in 3 Minutes 7 Seconds')).toBeTruthy();
  expect(screen.queryByTestId('switch-button')).toBeNull();

  onCommit.mockClear();
  // 600 ticks of 100 ms make one minute. Each has its own act, or React could draw many ticks in
  // one go.
  for (let tick = 0; tick < 600; tick++) act(() => jest.advanceTimersByTime(100));
  // Three countdowns that change in the same tick share one commit, hence 60 and not 180.
  expect(onCommit).toHaveBeenCalledTimes(60);

  act(() => jest.advanceTimersByTime(3 * 60_000));
  // Four minutes have passed in all. The first ran out after 187 seconds and stays at zero.
  expect(countdowns()).toEqual(['00:00', '06:00', '58:00']);
});

test('a cancelled ferry is struck through, and says so', async () => {
  const ferries = [{ ...ferry({ minutes: 3 }), isCancelled: true }, ferry({ minutes: 9 })];
  await drawView(<FerryWidgetView nextDepartures={ferries} stopName="Waterpoort" showSwitch={false} />);
  expect(screen.getByLabelText(/^This trip has been cancel/)).toHaveStyle({ textDecorationLine: 'line-through' });
  // Two ferries are drawn, but the cancelled one no longer speaks its time.
  expect(screen.getAllByLabelText(/^Departs in/)).toHaveLength(1);
});

test('the switch turns the chosen line round', async () => {
  const app = await startTestApp();
  // An empty line will do, since only the direction is read afterwards.
  app.store.dispatch(
    app.injector.resolve(ferryStore).actions.setLine({ line: {} as TimeTableLine, direction: 'Inbound' }),
  );
  await drawView(<FerryWidgetView nextDepartures={[ferry({ minutes: 3 })]} stopName="Waterpoort" showSwitch />, app);
  await userEvent.press(screen.getByTestId('switch-button'));
  expect(app.store.getState().ferry.line?.direction).toBe('Outbound');
});
