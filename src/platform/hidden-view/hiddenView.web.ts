import type * as Phone from './hiddenView';

/** Out of sight, of the tab key's way and of screen readers, costing nothing, and back without a new layout. */
export const hiddenView = { contentVisibility: 'hidden' } as typeof Phone.hiddenView;
