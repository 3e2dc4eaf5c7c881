/*
 * Follows the ferry offer from a planned journey to the store. A test gateway and app supply the
 * stops and the plan, the component is drawn with the ferry leg found in it, and after a press the
 * store must hold both the widget and the pier of departure.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { getFerryStops } from '@/app/travel-information/travelInformation';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { planJourneys } from '@/features/planner/public/planning/planJourneys';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway } from '../../../../gateway/testGateway';
import { JourneyFerryCTA } from './JourneyFerryCTA';

/**
 * The gateway's clock and the requested departure share this moment, so the plan does not depend
 * on the time at which the test runs.
 */
const noon = DateTime.fromISO('2026-03-02T12:00');

test('the widget that a journey offers counts down for the pier of its ferry', async () => {
  const gateway = await startTestGateway({ clock: { now: () => noon } });
  const app = await startTestApp({ gateway });
  const stops = await getFerryStops();
  // Looks a pier up by name and uses its stop code as the place's id. An unknown name makes the
  // test fail right here.
  const pier = (name: string) => {
    const { stopCode, coordinate } = stops.find(({ stopName }) => stopName === name)!;
    return new PlanJourneyLocation({ id: stopCode, displayName: name, coordinate });
  };
  const [locationFrom, locationTo] = [pier('Veer Pakhuisweg'), pier('Veer Touwbaan')];
  const { journeys } = await planJourneys({
    requestType: 'Departure',
    locationFrom,
    locationTo,
    dateTime: new JourneyDateTime(noon),
  });
  // The journey may have other legs around the crossing, so the legs of all journeys are searched
  // for the first ferry.
  const leg = journeys
    .flatMap(({ legs }) => legs)
    .find(({ modalityModel }) => modalityModel.transportType === 'Ferry')!;

  await drawView(<JourneyFerryCTA firstFerryLeg={leg} />, app);
  fireEvent.press(screen.getByTestId('ferry-widget-not-added-button'));
  // The press sets off asynchronous work, so the store is read only after the button has changed.
  await screen.findByTestId('ferry-widget-added-button');
  await gateway.close();
  expect(app.store.getState()).toMatchObject({
    widgets: { widgets: ['ferry'] },
    ferry: { departureStop: { stopName: 'Veer Pakhuisweg' } },
  });
});
