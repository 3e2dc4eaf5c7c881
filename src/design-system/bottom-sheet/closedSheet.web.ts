import type * as Phone from './closedSheet';

/** Keeps the tab key out of it, and its heights known. */
export const closedSheet = { visibility: 'hidden' } as typeof Phone.closedSheet;
