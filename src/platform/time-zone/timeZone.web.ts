import type * as Phone from './timeZone';

export const timeZone: typeof Phone.timeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
