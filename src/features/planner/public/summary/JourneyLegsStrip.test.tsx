/*
 * Checks which legs the strip shows and when it counts the rest.
 */
import { render, screen } from '@testing-library/react-native';
import type { JourneyLeg, SpecialLegAction } from '@/app/travel-information/journey';
import { JourneyLegsStrip } from './JourneyLegsStrip';

const leg = (durationInMinutes: number, specialLegAction: SpecialLegAction = 'None') =>
  ({ durationInMinutes, specialLegAction, modalityModel: { transportType: 'Bus' } }) as JourneyLeg;

test('the strip shows three movements, and counts the others', () => {
  // Of five legs the rented vehicle is no movement, which leaves four: three shown and one
  // counted.
  const { rerender } = render(<JourneyLegsStrip legs={[leg(1), leg(2, 'RentVehicle'), leg(3), leg(4), leg(5)]} />);
  expect(screen.getAllByText(/min/).map(({ props }) => props.children.join(''))).toEqual(['1 min', '3 min', '4 min']);
  expect(screen.getByText('+ 1')).toBeVisible();

  // Exactly three movements fit, so no count may appear.
  rerender(<JourneyLegsStrip legs={[leg(1), leg(3), leg(4)]} />);
  expect(screen.queryByText(/^\+/)).toBeNull();
});
