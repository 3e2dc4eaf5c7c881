import type * as Phone from './hiddenView';

/** Out of sight, of the tab key's way and of screen readers, and back at once without a new layout. */
export const hiddenView = { visibility: 'hidden' } as typeof Phone.hiddenView;
