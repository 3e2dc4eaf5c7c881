import type { Fare, FareInfo } from '@/app/travel-information/fare';
import { getFareText, mapToLegFaresDetails } from './fareLines';

const fare = (fareClassType: Fare['fareClassType'], isReduced: boolean, euroCents: number | null = 200): Fare => ({
  fareClassType,
  isReduced,
  euroCents,
});

function linesOf(...fares: Fare[]): string[] {
  const info: FareInfo = {
    fullPriceEuroCents: 200,
    fareLegs: [
      { fromStopName: 'Kade', toStopName: 'Ring', operators: [], fares },
      { fromStopName: 'Ring', toStopName: '', operators: [], fares },
    ],
  };
  const details = mapToLegFaresDetails(info);
  expect(details).toHaveLength(1);
  return details[0]!.fares.map(getFareText);
}

test('second class comes first, and nothing that has no price', () => {
  expect(
    linesOf(
      fare('Unknown', true),
      fare('First', false),
      fare('Second', true),
      fare('Second', false, 0),
      fare('First', true, null),
    ),
  ).toEqual(['Second class reduced price', 'Second class full price', 'First class full price', 'Reduced price']);
});
