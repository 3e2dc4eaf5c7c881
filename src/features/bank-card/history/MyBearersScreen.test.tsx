/*
 * Tests the screen of linked cards in a started app, with a real store and only the travel history
 * request replaced. One test follows the list through paging, a failure and a new start; the other
 * checks that nothing of a removed card shows up at the next. Both begin with two cards and an
 * answer function that decides what each request returns.
 */
import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { EmvService } from '../public/back-office/EmvService';
import { TravelDetailsMapper } from '../public/back-office/TravelDetailsMapper';
import { Bearer } from '../public/bearers/Bearer';
import { EmvStoreWrapper } from '../public/bearers/EmvStoreWrapper';
import type { TravelHistory } from '../public/trips/Trip';
import { MyBearersScreen } from './MyBearersScreen';

/** Each trip leaves from "Stop" and its id, on that day of February. */
function page(ids: number[], nextPage: number | null = null): TravelHistory {
  // The date has room for one digit, so ids must run from 1 to 9: id 3 becomes "Stop 3" on
  // 2026-02-03. A higher id is therefore also a later trip.
  const trips = ids.map((id) => ({ tripId: id, departure: { name: `Stop ${id}`, dateTime: `2026-02-0${id}T10:00` } }));
  return new TravelDetailsMapper([]).mapTravelHistoryToDomain({ trips, nextPage });
}

/**
 * Reads the stops in the order in which they are drawn, so the expectations check the sorting too.
 */
const shownStops = () => screen.queryAllByText(/^Stop \d/).map(({ children }) => children.join(''));

async function drawTwoCards(answer: (xBot: string, page: number) => Promise<TravelHistory>) {
  const app = await startTestApp();
  // Work is added first, so it is the card on screen, and Home is the one that follows its
  // removal.
  for (const name of ['Work', 'Home']) {
    await app.injector.resolve(EmvStoreWrapper).addBearer(new Bearer(`x-${name}`, name, 'card', 'skyBlue'));
  }
  // Passes on only the card and the page number; the period makes no difference to the answer.
  jest
    .spyOn(app.injector.resolve(EmvService), 'getTravelHistory')
    .mockImplementation(([xBot], _from, _to, number) => answer(xBot!, number));
  await drawView(<MyBearersScreen route={{ key: 'cards', name: 'myBearers', params: undefined }} />, app);
}

test('pages add up without doubles; a failed one empties the list until the filter is applied', async () => {
  // The first request asks for page 0, whose nextPage leads to 3, and that one leads to 4. There
  // is no page 4, so the third request is rejected.
  const pages: Record<number, TravelHistory> = { 0: page([2, 3], 3), 3: page([2, 1], 4) };
  await drawTwoCards(async (_, number) => pages[number] ?? Promise.reject(new Error('closed')));

  fireEvent.press(await screen.findByText('Load more'));
  await screen.findByText('Stop 1');
  // Stop 2 is on both pages but is listed once, and the latest trip comes first.
  expect(shownStops()).toEqual(['Stop 3', 'Stop 2', 'Stop 1']);

  fireEvent.press(screen.getByText('Load more'));
  await screen.findByTestId('lumora-general-error');
  expect(shownStops()).toEqual([]);

  // The filter is applied with its period unchanged. That has to load again all the same, and from
  // page 0, so Stop 1 is gone.
  fireEvent.press(screen.getByText('Select date'));
  fireEvent.press(screen.getByText('Apply filters'));
  await screen.findByText('Stop 3');
  expect(shownStops()).toEqual(['Stop 3', 'Stop 2']);
});

test('neither the open form nor the late trips of a removed card reach the next one', async () => {
  // Assigned inside the promise's executor, which runs at once, so it is set before the test calls
  // it.
  let answerLate: (history: TravelHistory) => void;
  const late = new Promise<TravelHistory>((resolve) => (answerLate = resolve));
  await drawTwoCards(async (xBot) => (xBot === 'x-Work' ? late : page([2])));
  // Presses the last button of the alert straight away, which here confirms the removal.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());

  fireEvent.press(screen.getByText('Edit'));
  fireEvent.press(screen.getByText('Remove card'));
  await screen.findByText('Travel history from Home');
  // Work's trips arrive only now that Home is on screen. Stop 1 must not appear in the list.
  await act(async () => answerLate(page([1])));

  await screen.findByText('Stop 2');
  expect(shownStops()).toEqual(['Stop 2']);
  expect(screen.queryByTestId('edit-bearer-modal')).toBeNull();
});
