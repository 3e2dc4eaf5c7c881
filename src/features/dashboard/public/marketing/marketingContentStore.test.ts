/*
 * Checks the marketing store through its own actions and selectors in a started app: when a closed
 * block or pop-up returns, and what becomes of older stored records.
 */
import { DateTime } from 'luxon';
import { plainStorage } from '@/platform/storage/plainStorage';
import { startTestApp } from '@/testing/startTestApp';
import { marketingContentStore } from './marketingContentStore';

const [march, april] = [DateTime.fromISO('2026-03-01'), DateTime.fromISO('2026-04-01')];

/**
 * Joins the app's store with the slice's actions and selectors, so that a test can take them all
 * from one object.
 */
async function start(keepsStorage = false) {
  const { store, injector } = await startTestApp({ keepsStorage });
  return { ...store, ...injector.resolve(marketingContentStore) };
}

test('a closed block opens again, and is counted anew, only when it has changed', async () => {
  const { dispatch, getState, actions, selectors } = await start();
  const display = (updatedAt: DateTime) => {
    dispatch(actions.updateDisplayedMarketingContent([{ id: 'sale', type: 'shop', updatedAt }]));
    return [selectors.isClosedMarketingBlock('sale')(getState()), selectors.getTotalShown('shop')(getState())];
  };
  // First sight stores march and sets the count to 1, which is then raised to 2. Closing as of
  // april leaves the stored march as it is. So march again changes nothing, while april is newer
  // than march: the block opens and the count is back at 1.
  expect(display(march)).toEqual([false, 1]);
  dispatch(actions.increaseTotalShown('shop'));
  dispatch(actions.setClosedMarketingBlock({ id: 'sale', updatedAt: april }));
  expect(display(march)).toEqual([true, 2]);
  expect(display(april)).toEqual([false, 1]);
});

// A pop-up closed without a time is stored as of 2020-01-01, so march 2026 is newer, but another
// missing time isn't.
test.each([
  [undefined, undefined, false],
  [undefined, march, true],
  [march, march, false],
  [march, april, true],
])('a pop-up closed as of %s that comes back as of %s shows: %s', async (closedAs, updatedAt, isShown) => {
  const { dispatch, getState, actions, selectors } = await start();
  dispatch(actions.setClosedAnnouncementPopUp({ id: 'news', updatedAt: closedAs }));
  expect(selectors.shouldShowPopUp({ id: 'news', updatedAt })(getState())).toBe(isShown);
});

test.each([
  [1, [{ marketingContentId: 'sale', isClosedMarketingBlock: true, updatedAt: '2020-01-01' }], 5],
  [0, [], 0],
])('a record of version %i is migrated', async (version, displayedMarketingContent, dashboardTotalShown) => {
  const record = {
    displayedMarketingContent: [{ id: 'sale', isClosedMarketingBlock: true }],
    totalShown: version === 1 ? 5 : undefined,
    _persist: { version },
  };
  // Has to be written before the app starts, because the store reads its saved record at the
  // start.
  await plainStorage.setItem('persist:@veluno-redux/marketingContent', JSON.stringify(record));
  const { getState } = await start(true);
  expect(getState().marketingContent).toMatchObject({
    displayedMarketingContent,
    dashboardTotalShown,
    shopTotalShown: 0,
  });
});
