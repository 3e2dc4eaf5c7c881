/*
 * Checks that pressing a journey's card goes through the navigator of the tab in which the card
 * stands.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppNavigator } from '@/app/navigation/AppNavigator';
import { MapAppNavigator } from '@/app/navigation/tabs/MapAppNavigator';
import type { Journey } from '@/app/travel-information/journey';
import { drawView } from '@/testing/drawView';
import { PlannerProvider } from '../planning/PlannerProvider';
import { JourneySummary } from './JourneySummary';

test('a journey opens in the tab that its card stands in', async () => {
  // These route names place the card inside the map tab.
  jest.spyOn(AppNavigator.prototype, 'routeNames', 'get').mockReturnValue(['appNavigator', 'map', 'plannerScreen']);
  const openInMapTab = jest.spyOn(MapAppNavigator.prototype, 'navigateToJourneyDetails').mockImplementation();
  // A cancelled journey avoids the running card, which reads more fields than this object has.
  const journey = { isCancelledJourney: true, legs: [] } as unknown as Journey;
  await drawView(
    <PlannerProvider>
      <JourneySummary journey={journey} selected={false} unfolds={false} />
    </PlannerProvider>,
  );
  fireEvent.press(screen.getByTestId('trip-summary-btn'));
  expect(openInMapTab).toHaveBeenCalledTimes(1);
});
