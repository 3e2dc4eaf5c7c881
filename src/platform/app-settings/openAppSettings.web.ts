import type * as Phone from './openAppSettings';

/** A page can't open the browser's settings. */
export const openAppSettings: typeof Phone.openAppSettings = async () => false;
