import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { validDateRange } from '../city/journeys/validDateRange';
import type { Desk } from './Desk';

type JourneyQuestions = 'getJourneys' | 'getPlannedJourney' | 'getLastMileJourneyById' | 'getValidDateRange';

export function journeyAnswers(desk: Desk): Pick<TravelInformation, JourneyQuestions> {
  const { planner, textOf } = desk;
  return {
    getJourneys: (request) => planner.getJourneys(request, desk.now()),

    getPlannedJourney({ journeyId }) {
      const journey = planner.getPlannedJourney(journeyId, desk.now());
      if (!journey) throw new TravelInformationFailure('NotFound', 'No such journey');
      return { journeys: [journey] };
    },

    getLastMileJourneyById(request) {
      const journey = planner.replanLastMile(request, desk.now());
      return { journeys: journey ? [journey] : [] };
    },

    getValidDateRange() {
      const { from, until } = validDateRange(desk.now());
      return { from: textOf(from), until: textOf(until) };
    },
  };
}
