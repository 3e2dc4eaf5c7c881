import { openAddress } from '../address-opener/openAddress';
import type * as Phone from './composeMail';

export const composeMail: typeof Phone.composeMail = async ({ to, subject, body }) => {
  await openAddress(`mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
};
