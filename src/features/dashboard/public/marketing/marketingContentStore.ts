/*
 * Keeps a record of each marketing block and pop-up by content id, with the time of its last known
 * change, and counts how often marketing was shown on the dashboard and in the shop. Displaying or
 * closing content writes a record; later content with the same id is compared with it, and a newer
 * change makes it open again. The reducers lean on the helpers at the bottom, which change the
 * draft state in place. The state is saved in plain storage and migrated when it is older.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import {
  type DisplayedContent,
  initialState,
  longAgo,
  type MarketingContent,
  type MarketingContentState,
  migrations,
} from './MarketingContentState';

/**
 * Adds this slice to the type of the root state; the key must be the same as the name under which
 * the reducer is mounted.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    marketingContent: Persisted<MarketingContentState>;
  }
}

/** Which marketing blocks and pop-ups the traveller has seen or closed. No screen shows any at present. */
export function marketingContentStore() {
  const slice = createSlice({
    name: 'marketingContent',
    initialState,
    reducers: {
      // A known block keeps its stored time and gets just the closed mark, so it opens again at a
      // change later than the one last displayed. An unknown one is added with the time from the
      // payload.
      setClosedMarketingBlock({ displayedMarketingContent: blocks }, { payload }: PayloadAction<MarketingContent>) {
        const record = find(blocks, payload.id);
        if (record) record.isClosedMarketingBlock = true;
        else blocks.push(toRecord(payload, { isClosed: true }));
      },
      // Unlike a block, a known pop-up also takes over the time from the payload: what counts is
      // the version that was closed.
      setClosedAnnouncementPopUp(state, { payload }: PayloadAction<MarketingContent>) {
        put(state.displayedPopUpContent, toRecord(payload, { isClosed: true }));
      },
      updateDisplayedMarketingContent(state, { payload }: PayloadAction<MarketingContent[]>) {
        for (const content of payload) {
          // Skips content that is known and unchanged, so a closed block stays closed and the
          // count goes on.
          const record = find(state.displayedMarketingContent, content.id);
          if (record && !isNewer(content, record)) continue;
          put(state.displayedMarketingContent, toRecord(content, { isClosed: false }));
          setTotalShown(state, content.type, 1);
        }
      },
      // For a type other than "dashboard" and "shop" the sum is 1, but `setTotalShown` stores
      // nothing.
      increaseTotalShown(state, { payload: type }: PayloadAction<string>) {
        setTotalShown(state, type, (totalShown(state, type) ?? 0) + 1);
      },
      debugClearMarketingStore: () => initialState,
    },
  });

  // A change to the shape of the state needs a higher version and a migration under that number.
  const persistence = {
    key: '@veluno-redux/marketingContent',
    storage: plainStorage,
    version: 2,
    migrations,
    idFields: { displayedMarketingContent: 'marketingContentId', displayedPopUpContent: 'marketingContentId' },
  };
  return { reducer: persistReducer(persistence, slice.reducer), actions: slice.actions, selectors };
}

const selectors = {
  getDisplayedMarketingContent: (state: RootState) => state.marketingContent.displayedMarketingContent,
  getTotalShown: (type: string) => (state: RootState) => totalShown(state.marketingContent, type),
  getDashboardTotalShownLastUpdated: (state: RootState) =>
    DateTime.fromISO(state.marketingContent.dashboardTotalShownLastUpdated),
  isClosedMarketingBlock: (id: string) => (state: RootState) =>
    find(state.marketingContent.displayedMarketingContent, id)?.isClosedMarketingBlock,
  shouldShowPopUp: (content?: MarketingContent) => (state: RootState) => {
    if (!content) return false;
    const record = find(state.marketingContent.displayedPopUpContent, content.id);
    // Without a record the left side is true, so unseen content shows. A closed one shows if its
    // change is later than the stored one.
    return !record?.isClosedMarketingBlock || isNewer(content, record);
  },
};

function find(records: DisplayedContent[], id: string): DisplayedContent | undefined {
  return records.find((record) => record.marketingContentId === id);
}

/**
 * Keeps ids unique: a present record is overwritten in its place, a new one goes to the end.
 */
function put(records: DisplayedContent[], record: DisplayedContent): void {
  const present = find(records, record.marketingContentId);
  if (present) Object.assign(present, record);
  else records.push(record);
}

function toRecord({ id, updatedAt }: MarketingContent, { isClosed }: { isClosed: boolean }): DisplayedContent {
  return { marketingContentId: id, isClosedMarketingBlock: isClosed, updatedAt: updatedAt?.toISO() ?? longAgo };
}

/**
 * Strictly later: the same time isn't newer, nor is content without a time.
 */
function isNewer({ updatedAt }: MarketingContent, record: DisplayedContent): boolean {
  return updatedAt !== undefined && updatedAt > DateTime.fromISO(record.updatedAt);
}

function totalShown(state: MarketingContentState, type: string): number | undefined {
  if (type === 'dashboard') return state.dashboardTotalShown;
  return type === 'shop' ? state.shopTotalShown : undefined;
}

/**
 * The dashboard's count also keeps the moment at which it was set; the shop's doesn't.
 */
function setTotalShown(state: MarketingContentState, type: string | undefined, total: number): void {
  if (type === 'shop') state.shopTotalShown = total;
  if (type === 'dashboard') {
    state.dashboardTotalShown = total;
    state.dashboardTotalShownLastUpdated = DateTime.now().toISO();
  }
}
