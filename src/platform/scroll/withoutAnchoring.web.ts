import type * as Phone from './withoutAnchoring';

export const withoutAnchoring = { overflowAnchor: 'none' } as typeof Phone.withoutAnchoring;
