import { describeLeg, getDurationAndStopoversText } from './describeLeg';
import type { LegDescription } from './legDescription';

const base = { specialAction: 'None' } as const;

test.each<[LegDescription, string, string | undefined]>([
  [{ ...base, transportType: 'Walk', durationInMinutes: 7 }, 'Walk', '7 min.'],
  [{ transportType: 'PublicBicycle', specialAction: 'ReturnVehicle' }, 'Return vehicle', undefined],
  [{ ...base, transportType: 'Train', transportTypeDescription: '', destination: '' }, 'Train', undefined],
  [
    { ...base, transportType: 'Tram', operatorName: 'VELUNO', lineName: '5', destination: 'Kade' },
    'VELUNO Tram 5',
    'to Kade',
  ],
  [{ ...base, transportType: 'Unknown', operatorName: 'Reederij', durationInMinutes: 3 }, 'Reederij', '3 min.'],
])('%j is told as "%s", "%s"', (leg, title, appendix) => {
  expect(describeLeg(leg)).toMatchObject({ title, appendix });
});

test.each([
  [4, 1, '4 min. (1 stopover)'],
  [undefined, 3, '3 stopovers'],
  [12, undefined, '12 min.'],
  [undefined, undefined, undefined],
])('%s minutes and %s stopovers read "%s"', (durationInMinutes, numberOfStopovers, text) => {
  expect(getDurationAndStopoversText({ ...base, transportType: 'Bus', durationInMinutes, numberOfStopovers })).toBe(
    text,
  );
});
