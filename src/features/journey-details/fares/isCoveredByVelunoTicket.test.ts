import type { JourneyLeg } from '@/app/travel-information/journey';
import { isCoveredByVelunoTicket } from './isCoveredByVelunoTicket';

test.each([
  ['Walk, Tram VELUNO, Ferry VELUNO', true],
  ['Ferry VELUNO', false],
  ['Metro VELUNO, Train Other', false],
  ['Bus Other', false],
  ['Walk', false],
])('a ticket is offered for %s: %s', (journey, isOffered) => {
  const legs = journey.split(', ').map((leg) => {
    const [transportType, operatorName] = leg.split(' ');
    return { modalityModel: { transportType }, operatorName } as JourneyLeg;
  });
  expect(isCoveredByVelunoTicket(legs)).toBe(isOffered);
});
