import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppNavigator } from '@/app/navigation/AppNavigator';
import type { Journey } from '@/app/travel-information/journey';
import { getPlannedJourney } from '@/app/travel-information/travelInformation';
import { plannedJourneyQuery } from '@/features/planner/public/planning/journeyQueries';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { coordinate } from '../legs/testLegs';
import type { TravelAdvice } from '../public/advices/TravelAdvice';
import { useSelectedJourney } from '../selectedJourney';
import { useOpenAdvice } from './useOpenAdvice';

jest.mock('@/app/travel-information/travelInformation');

function adviceTo(displayName: string) {
  return {
    journeyId: displayName,
    departureName: 'Current location at the time of saving',
    departureLocation: { displayName: 'Current location', coordinate },
    arrivalLocation: { id: displayName, displayName, coordinate },
    arrivalDateTime: '2999-01-01T12:00:00Z',
  } as TravelAdvice;
}

test('one advice opens at a time, as its journey runs now and not as it was last looked at', async () => {
  const lastLookedAt = { journeyId: 'Kade', legs: [], isCancelledJourney: false } as unknown as Journey;
  let answer = () => {};
  jest.mocked(getPlannedJourney).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ journeys: [{ ...lastLookedAt, isCancelledJourney: true }] });
    }),
  );
  const openDetails = jest.spyOn(AppNavigator.prototype, 'navigateToJourneyDetails').mockImplementation();
  const app = await startTestApp();
  app.queryClient.setQueryData(plannedJourneyQuery('Kade').queryKey, lastLookedAt);
  const Surroundings = surroundingsOf(app);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Surroundings>
      <PlannerProvider>{children}</PlannerProvider>
    </Surroundings>
  );
  const { result, unmount } = renderHook(
    () => ({ ...usePlanner(), ...useOpenAdvice(), journey: useSelectedJourney() }),
    {
      wrapper,
    },
  );

  await act(async () => result.current.openAdvice(adviceTo('Kade')));
  await act(async () => result.current.openAdvice(adviceTo('Markt')));
  await act(async () => answer());
  expect(openDetails).toHaveBeenCalledTimes(1);
  expect(result.current.locationFrom?.displayName).toBe('Current location at the time of saving');
  expect(result.current.locationTo?.displayName).toBe('Kade');
  expect(result.current.journey).toMatchObject({ journeyId: 'Kade', isCancelledJourney: true });
  unmount();
  app.queryClient.clear();
});
