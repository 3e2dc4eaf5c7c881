/*
 * Checks the whole spoken sentence for a plain journey, a late one and a cancelled one. Each case
 * lays a few changed fields over the same train journey.
 */
import type { Journey } from '@/app/travel-information/journey';
import { i18n } from '@/localisation/v2/i18n';
import { sayJourney } from './sayJourney';

const at = (time: string) => `2026-03-02T${time}:00+01:00`;

/**
 * The cast lets it hold just some of a journey's fields.
 */
const train = {
  departureDatetime: at('08:32'),
  arrivalDatetime: at('08:39'),
  durationInMinutes: 7,
  numberOfChanges: 0,
  crowdingIndicator: 'Average',
  wheelchairAccessibility: 'Unknown',
  fareInfo: { fullPriceEuroCents: 259 },
  legs: [{ specialLegAction: 'None', durationInMinutes: 7, modalityModel: { transportType: 'Train' } }],
} as unknown as Journey;

const late = { departureRealDatetime: at('08:35'), arrivalRealDateTime: at('08:41') };

// The late journey runs from 08:35 to 08:41 and so takes 6 minutes, while its leg keeps its own 7.
// The cancelled one ends after its times.
test.each<[Partial<Journey>, string]>([
  [{}, 'Departure 08:32. Arrival 08:39. 7 minutes. no changes. €2.59. Occupancy average. Train 7 minutes'],
  [
    { ...late, numberOfChanges: 2, wheelchairAccessibility: 'Accessible' },
    'Departure 08:35, was 08:32. Arrival 08:41, was 08:39. 6 minutes. 2 changes. €2.59. Wheelchair accessible. Occupancy average. Train 7 minutes',
  ],
  [{ isCancelledJourney: true }, 'This travel advice has been cancelled. Departure 08:32. Arrival 08:39'],
])('a journey with %j is told in words', (change, sentence) => {
  // Set before the call, because sayJourney reads its texts each time it runs.
  i18n.setLanguage('en');
  expect(sayJourney({ ...train, ...change })).toBe(sentence);
});
