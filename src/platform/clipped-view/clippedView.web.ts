import type * as Phone from './clippedView';

/** What is only hidden would scroll when the tab key reaches it. */
export const clippedView = { overflow: 'clip' } as unknown as typeof Phone.clippedView;
