import type * as Phone from './tabHistory';

/** A browser's back button leads through everything that was seen, tab by tab. */
export const tabHistory: typeof Phone.tabHistory = 'fullHistory';
