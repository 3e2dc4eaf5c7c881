/*
 * Tests the quay queries against a gateway that runs for the whole file, with the app's real store
 * and query client. One test runs for both queries and checks that scores never outlive a change
 * of profile. The other checks that failed fetches are retried at the next mount while successful
 * ones come from the cache. Faults ordered from the gateway last until it is mended, so each must
 * be undone before the next step that needs an answer.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Area } from '@/design-system/map/geo/Area';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../../gateway/testGateway';
import { defaultAccessibilityProfiles, type MobilityAid } from '../profile/AccessibilityProfile';
import { stopwiseStore } from '../profile/stopwiseStore';
import { getRatingValueOrUndefined } from '../rating/AccessibilityRating';
import { type QuaysQuery, useQuaysByAreaQuery, useQuaysQuery } from './quayQueries';

jest.setTimeout(60_000);

/** Scores 1 for an electric wheelchair and 3 for a walking stick. */
const quayId = 'LV1087-2';
const aroundIt = Area.fromCoordinate({ latitude: 52.39682, longitude: 4.929536 });
/**
 * The second code has no quay, so a good answer holds one quay for two codes.
 */
const useByCode = () => useQuaysQuery({ quayCodes: [quayId, 'unknown'] });
const useByArea = () => useQuaysByAreaQuery(aroundIt);

let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

/**
 * Starts a new app for each call, so that a test begins without the profile or cached quays of
 * another.
 */
async function start() {
  const app = await startTestApp({ gateway });
  const { setProfile } = app.injector.resolve(stopwiseStore).actions;
  return {
    show: (useQuays: () => QuaysQuery) => renderHook(useQuays, { wrapper: surroundingsOf(app) }),
    choose: (aid: MobilityAid) => act(() => void app.store.dispatch(setProfile(defaultAccessibilityProfiles[aid]))),
    settled: () => waitFor(() => expect(app.queryClient.isFetching()).toBe(0)),
  };
}

/**
 * Undefined when the quay is missing, and also when it has no score.
 */
function scoreIn({ data }: QuaysQuery) {
  return getRatingValueOrUndefined(data?.find(({ id }) => id === quayId)?.accessibilityRating);
}

test.each([useByCode, useByArea])('%p shows only scores of the profile that is set', async (useQuays) => {
  const { show, choose, settled } = await start();
  choose('electricWheelchair');
  const { result } = show(useQuays);
  // Set before the first answer is in, so two requests overlap and the earlier one must not show
  // its score.
  choose('walkingStick');
  await settled();
  await waitFor(() => expect(scoreIn(result.current)).toBe(3));
  // This profile's answer is cached under its own key by now, so its score must be there without
  // waiting.
  choose('electricWheelchair');
  expect(scoreIn(result.current)).toBe(1);
  // Nothing was fetched for this profile yet, so no score may show, not even as a placeholder.
  choose('walker');
  expect(scoreIn(result.current)).toBeUndefined();
  await settled();
});

test('quays that could not be had are asked for at the next showing; those that came are not', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { show, settled } = await start();
  async function showOnce() {
    const { result, unmount } = show(useByCode);
    await settled();
    // The client may be done before the hook has rendered the outcome, so this waits for the hook
    // as well.
    await waitFor(() => expect(result.current.isFetching).toBe(false));
    unmount();
    return result.current.data?.length;
  }

  gateway.order('/stopwise', { status: 500 });
  expect(await showOnce()).toBeUndefined();
  gateway.mend();
  expect(await showOnce()).toBe(1);
  gateway.order('/stopwise', { status: 500 });
  // The gateway fails again, yet the quay is there: the earlier answer is still fresh, so the new
  // mount sends no request.
  expect(await showOnce()).toBe(1);
  gateway.mend();
});
