/*
 * Holds the shape of the stored marketing state, its starting value and the steps that bring older
 * records up to date. Times are kept as ISO strings, since the state is saved as JSON.
 */
import type { DateTime } from 'luxon';

export interface MarketingContent {
  id: string;
  updatedAt?: DateTime;
  /** Only "dashboard" and "shop" are counted. */
  type?: string;
}

export interface DisplayedContent {
  marketingContentId: string;
  isClosedMarketingBlock: boolean;
  /** The content's last change, as it was last seen. */
  updatedAt: string;
}

export interface MarketingContentState {
  displayedMarketingContent: DisplayedContent[];
  dashboardTotalShown: number;
  dashboardTotalShownLastUpdated: string;
  shopTotalShown: number;
  displayedPopUpContent: DisplayedContent[];
}

/** Stands for a time that isn't known. */
export const longAgo = '2020-01-01';

export const initialState: MarketingContentState = {
  displayedMarketingContent: [],
  dashboardTotalShown: 0,
  dashboardTotalShownLastUpdated: longAgo,
  shopTotalShown: 0,
  displayedPopUpContent: [],
};

interface Version1 {
  displayedMarketingContent?: { id: string; isClosedMarketingBlock: boolean }[];
  totalShown?: number;
}

export const migrations = {
  // The initial state is spread last, so its fields replace stored ones of the same name: such a
  // record loses its displayed blocks.
  1: (stored: object) => ({ ...stored, ...initialState }),
  // Renames `id` and `totalShown`. Blocks had no time yet, so they get `longAgo`, and content with
  // a later change counts as newer.
  2: (stored: Version1) => ({
    ...stored,
    displayedMarketingContent: (stored.displayedMarketingContent ?? []).map(({ id, isClosedMarketingBlock }) => ({
      marketingContentId: id,
      isClosedMarketingBlock,
      updatedAt: longAgo,
    })),
    dashboardTotalShown: stored.totalShown ?? 0,
    dashboardTotalShownLastUpdated: longAgo,
  }),
};
