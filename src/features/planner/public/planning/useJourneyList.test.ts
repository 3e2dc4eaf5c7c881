/*
 * Drives useJourneyList with a planJourneys that never answers by itself. Each call is recorded in
 * questions, and a test settles them in the order it likes, which makes races between searches and
 * pages repeatable. Journeys have one-letter ids, so a whole list reads as a string such as
 * "cdef".
 */
import { act, renderHook } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { toTravelOptions } from '@/app/settings/travelOptions';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneysResponse } from '@/app/travel-information/journeyPlanning';
import { CurrentLocationUnavailableError } from '../places/CurrentLocationUnavailableError';
import { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { JourneyDateTime } from './JourneyDateTime';
import { type PlanJourneysRequest, planJourneys } from './planJourneys';
import { type JourneyListRequest, useJourneyList } from './useJourneyList';

// Replaces the module before the hook loads it; beforeEach supplies the behaviour.
jest.mock('./planJourneys');

interface Question {
  request: PlanJourneysRequest;
  signal?: AbortSignal;
  answer: (page: JourneysResponse) => Promise<void>;
  fail: (error: unknown) => Promise<void>;
}

/** What the list has asked so far; each question waits until a test answers it. */
let questions: Question[];

beforeEach(() => {
  // The tests address questions by position, so leftovers from an earlier test would shift them.
  questions = [];
  jest.mocked(planJourneys).mockImplementation(
    (request, signal) =>
      new Promise((resolve, reject) => {
        // Recorded in the order of asking, whatever the order of the answers.
        questions.push({
          request,
          signal,
          // Settling inside act applies the state changes that follow before the test goes on.
          answer: (page) => act(async () => resolve(page)),
          fail: (error) => act(async () => reject(error)),
        });
      }),
  );
});

const place = (id: string) =>
  new PlanJourneyLocation({ id, displayName: id, coordinate: { latitude: 52.1, longitude: 4.9 } });

/**
 * Builds new objects at each call, so two calls with the same destination are equal in content but
 * not in identity.
 */
const towards = (destination: string): JourneyListRequest => ({
  locationFrom: place('home'),
  locationTo: place(destination),
  timeOptions: { dateTime: new JourneyDateTime(DateTime.fromISO('2026-03-02T08:15')), direction: 'Departure' },
  journeyOptions: toTravelOptions({ isDeveloperMode: false, isTestMode: false }),
});

/** A page of journeys with one letter each. */
const page = (letters: string, more: Partial<JourneysResponse> = {}): JourneysResponse => ({
  journeys: [...letters].map((journeyId) => ({ journeyId }) as Journey),
  earlierJourneysPossible: true,
  laterJourneysPossible: true,
  requestState: `around ${letters}`,
  ...more,
});

async function open(initialProps = towards('work')) {
  const { result, rerender, unmount } = renderHook((request: JourneyListRequest) => useJourneyList(request), {
    initialProps,
  });
  await act(async () => {});
  return {
    rerender,
    unmount,
    // A function, since a stored result would stay that of an old render.
    list: () => result.current,
    shown: () => result.current.allJourneys.map(({ journeyId }) => journeyId).join(''),
  };
}

// With the best journey at 3, the first two are hidden and the list begins at c, one before d. At
// 0 there is nothing before it to hide. No index, or one outside the six journeys, hides nothing
// and prefers nothing.
test.each([
  [3, 'cdef', 'd'],
  [0, 'abcdef', 'a'],
  [undefined, 'abcdef', undefined],
  [-1, 'abcdef', undefined],
  [6, 'abcdef', undefined],
])('with the best journey at %s the list shows %s', async (selectedJourneyIndex, visible, preferred) => {
  const { list, shown } = await open();
  expect(list().isInitialLoading).toBe(true);
  await questions[0]!.answer(page('abcdef', { selectedJourneyIndex }));
  expect(list()).toMatchObject({ isInitialLoading: false, preferredJourneyId: preferred });
  expect(shown()).toBe(visible);
});

test('only the latest search counts, in whatever order the answers come', async () => {
  const { list, shown, rerender } = await open();
  rerender(towards('school'));
  // Equal content must not start another search, so three questions remain below.
  rerender(towards('school'));
  rerender(towards('theatre'));
  const [work, school, theatre] = questions;
  expect(questions.map(({ signal }) => signal?.aborted)).toEqual([true, true, false]);

  // The answers arrive in reverse. Neither the late failure nor the late page may touch the list
  // of the theatre.
  await theatre!.answer(page('t'));
  await school!.fail(new Error('too late'));
  await work!.answer(page('w'));
  expect(shown()).toBe('t');
  expect(list()).toMatchObject({ isInitialLoading: false, initialError: undefined });
});

test('earlier and later pages are asked beside their neighbours, and both land', async () => {
  const { list, shown } = await open();
  // The best journey is m, so k is hidden and waits for the earlier page.
  await questions[0]!.answer(page('klmn', { selectedJourneyIndex: 2 }));
  act(() => {
    list().fetchEarlierPage();
    list().fetchLaterPage();
    // The second press comes while the first is still loading and must not ask again.
    list().fetchLaterPage();
  });
  const [, earlier, later, ...others] = questions;
  expect(others).toEqual([]);
  expect(earlier!.request).toMatchObject({ requestType: 'Earlier', requestState: 'around klmn' });
  expect(list()).toMatchObject({ isLoadingEarlier: true, isLoadingLater: true });

  await later!.answer(page('op', { laterJourneysPossible: false }));
  await earlier!.answer(page('ij'));
  // The earlier page also brings out k, directly after i and j.
  expect(shown()).toBe('ijklmnop');
  expect(list()).toMatchObject({ isLoadingEarlier: false, isLoadingLater: false, laterJourneysPossible: false });

  act(() => void list().fetchEarlierPage());
  // The next earlier page is asked beside the outermost one, ij, no longer beside klmn.
  expect(questions.at(-1)!.request.requestState).toBe('around ij');
});

test('a page of an overtaken search is dropped, and its button works again', async () => {
  const { list, shown, rerender } = await open();
  await questions[0]!.answer(page('a'));
  act(() => void list().fetchLaterPage());
  // Question 1 is still open here; the new search becomes question 2, and the press below question
  // 3.
  rerender(towards('school'));
  await questions[2]!.answer(page('s'));
  expect(list().isLoadingLater).toBe(false);

  act(() => void list().fetchLaterPage());
  await questions[1]!.answer(page('b'));
  // The old answer must neither add b nor end the loading of the page asked since.
  expect(list().isLoadingLater).toBe(true);
  await questions[3]!.answer(page('t'));
  expect(shown()).toBe('st');
});

test('a failed page leaves the journeys, and its error goes with the next press', async () => {
  const { list, shown } = await open();
  await questions[0]!.answer(page('a'));
  act(() => void list().fetchLaterPage());
  const failure = { errorType: 'NetworkError', message: 'Network Error', httpStatusCode: '', stackTrace: null };
  await questions[1]!.fail(failure);
  expect(list()).toMatchObject({ laterError: failure, isLoadingLater: false });
  expect(shown()).toBe('a');
  // The error disappears at the press itself, before any answer has come.
  act(() => void list().fetchLaterPage());
  expect(list().laterError).toBeUndefined();
});

test('nothing goes on being asked for a list that is gone', async () => {
  const { list, unmount } = await open();
  await questions[0]!.answer(page('a'));
  act(() => void list().fetchLaterPage());
  // The open page request is aborted through the signal it was given.
  unmount();
  expect(questions[1]!.signal?.aborted).toBe(true);
});

test('a failed search says why, until the next one', async () => {
  const { list } = await open();
  await questions[0]!.fail(new CurrentLocationUnavailableError());
  // The error keeps its class here, which getTravelErrorMessageType needs to choose its text.
  expect(list().initialError).toBeInstanceOf(CurrentLocationUnavailableError);

  // A reset clears the error and is loading again at once.
  act(() => void list().reset());
  expect(list()).toMatchObject({ initialError: undefined, isInitialLoading: true });
});

test('a search without a destination fails before anything is asked', async () => {
  const { list } = await open({ ...towards('work'), locationTo: undefined });
  // The failure takes the same route as one from a search: loading ends and the error is kept.
  expect(list()).toMatchObject({ isInitialLoading: false, initialError: { errorType: 'Unknown' } });
  expect(questions).toEqual([]);
});
