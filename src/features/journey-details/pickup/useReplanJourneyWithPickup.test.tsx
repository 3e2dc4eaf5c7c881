/*
 * Checks that a late answer to a replanning changes the selected journey only if that is still the
 * one it was asked for. The request hangs on a promise that the test resolves by hand, which
 * leaves time to open another journey. Both hooks run in one render under one planner, and so see
 * the same selection.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import { getLastMileJourneyById } from '@/app/travel-information/travelInformation';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { useReplanJourneyWithPickup } from './useReplanJourneyWithPickup';

jest.mock('@/app/travel-information/travelInformation');

const journey = (journeyId: string) => ({ journeyId }) as Journey;

test.each([
  ['first', { journeyId: 'replanned', isLastMileReplanned: true }],
  ['other', { journeyId: 'other' }],
])('a late answer replaces only the journey that it is about: with the %s one open', async (openId, expected) => {
  // Gets its working body as soon as the promise below is made, since a promise runs its executor
  // at once.
  let answer = () => {};
  jest.mocked(getLastMileJourneyById).mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ journeys: [journey('replanned')] });
    }),
  );
  const Surroundings = surroundingsOf(await startTestApp());
  const wrapper = ({ children }: PropsWithChildren) => (
    <Surroundings>
      <PlannerProvider>{children}</PlannerProvider>
    </Surroundings>
  );
  const { result } = renderHook(() => ({ ...usePlanner(), ...useReplanJourneyWithPickup() }), { wrapper });

  await act(async () => result.current.setSelectedJourney(journey('first')));
  await act(async () => result.current.replanJourneyWithPickup('SV1'));
  await waitFor(() => expect(result.current.isReplanning).toBe(true));
  // With 'first' this selects a new object with the same id, which still counts as the same
  // journey.
  await act(async () => result.current.setSelectedJourney(journey(openId)));
  await act(async () => answer());
  await waitFor(() => expect(result.current.isReplanning).toBe(false));
  expect(result.current.selectedJourney).toEqual(expected);
});
