import type * as Phone from './nfcSuppression';

// A browser has no wallet that could come up.

export const activateNFCSuppression: typeof Phone.activateNFCSuppression = async () => 'not needed';
export const deactivateNFCSuppression: typeof Phone.deactivateNFCSuppression = async () => 'not needed';
