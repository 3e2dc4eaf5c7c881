import { configuration } from '@/app/configuration/configuration';
import { liesWithin } from '@/platform/web-view/liesWithin';
import type { WebViewSource } from '@/platform/web-view/webViewProps';

export enum MijnVelunoPage {
  FORGOT_PASSWORD = '/account/forgotpassword/',
  CARD_PRODUCT = '/account/cardproduct/',
  CHANGE_IBAN = '/account/changeiban/',
}

/**
 * A page of the account site for a web view, logged in where there is a token. The path may come from the CMS, and one
 * such as "@elsewhere.example" or "../" leads away from the site.
 */
export function accountSiteSource(path: string, webViewToken: string | undefined): WebViewSource {
  const site = configuration.MIJN_VELUNO_URL;
  const url = `${site}${path}`;
  if (!webViewToken || !liesWithin(url, site)) return { url };
  return { url, login: { site, headers: { Authorization: `bearer ${webViewToken}` } } };
}
