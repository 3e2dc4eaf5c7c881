/*
 * Follows the ticket counts of Step2 through a good load, a failed one and a retry, with the
 * service's getTicketTypes mocked. It shows that the limit holds, and that counts don't outlive
 * the list they were made on.
 */
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { AvailabilityType } from '../public/attractions/availability';
import type { MultiTicketingProduct } from '../public/attractions/multiTicketingProduct';
import type { ReservationTicketType } from '../public/attractions/reservation';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';
import { Step2 } from './Step2';

const venue = { id: 11 } as MultiTicketingProduct;
/**
 * With 2 places left the third press on plus has no effect, and the total stops at 2 × 17.95 =
 * 35.90.
 */
const slot = { availabilityType: AvailabilityType.timeslot, day: '2026-03-02', dateTime: '', amount: 2 };
const adult = { id: 1, name: 'Adult', price: 17.95 } as ReservationTicketType;

test('the counts stop at the places that are left, and go with a list that fails to load again', async () => {
  const app = await startTestApp();
  const load = jest.spyOn(app.injector.resolve(MultiTicketingService), 'getTicketTypes').mockResolvedValue([adult]);
  await drawView(<Step2 product={venue} availability={slot} onComplete={() => {}} />, app);

  for (let presses = 0; presses < 3; presses++) fireEvent.press(await screen.findByTestId('Plus-1'));
  expect(screen.getByText('€35.90')).toBeOnTheScreen();
  expect(screen.getByText('You have reached the maximum number of tickets.')).toBeOnTheScreen();

  load.mockRejectedValue(new Error('No connection'));
  // Losing and regaining the focus makes React Query load the list again, this time with the
  // rejecting mock.
  await act(async () => {
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });
  await screen.findByTestId('load-failure');
  expect(screen.queryByTestId('continueStep2')).toBeNull();

  // The retry mounts the counts afresh, hence a total of zero and not the earlier 35.90.
  load.mockResolvedValue([adult]);
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('€0.00');
});
