import type * as Phone from './removeCachedFiles';

/** The browser's form keeps no files: a document is gone with the view that showed it. */
export const removeCachedFiles: typeof Phone.removeCachedFiles = async () => {};
