import { isOpenableAddress } from './isOpenableAddress';
import type * as Phone from './openAddress';

const ownLinks = 'velunoapp://';

export const openAddress: typeof Phone.openAddress = async (address) => {
  if (!isOpenableAddress(address)) return false;
  if (/^(mailto|tel):/i.test(address)) {
    // The page stays: the browser only hands the address to the mail or telephone app.
    window.location.assign(address);
    return true;
  }
  if (address.startsWith(ownLinks)) {
    // Here the app's links are the page's own paths.
    window.location.assign(`${window.location.origin}/${address.slice(ownLinks.length)}`);
    return true;
  }
  // A page can't tell whether anything answers to the address of a phone's app.
  if (!/^http/i.test(address)) return false;
  const page = window.open(address, '_blank');
  if (!page) return false;
  page.opener = null;
  return true;
};
