import type * as Phone from './pagePath';

export const pagePath: typeof Phone.pagePath = () => window.location.pathname;
