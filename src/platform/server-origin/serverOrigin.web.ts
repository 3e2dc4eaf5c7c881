import type * as Phone from './serverOrigin';

export const serverOrigin: typeof Phone.serverOrigin = () => window.location.origin;
