import { isOpenableAddress } from './isOpenableAddress';
import type * as Phone from './openAddress';

export const openAddress: typeof Phone.openAddress = async (address) => {
  if (!isOpenableAddress(address)) return false;
  if (!address.toLowerCase().startsWith('http')) {
    // The page stays: the browser only hands the address to the mail or telephone app.
    window.location.assign(address);
    return true;
  }
  const page = window.open(address, '_blank');
  if (!page) return false;
  page.opener = null;
  return true;
};
