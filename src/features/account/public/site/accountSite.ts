import { configuration } from '@/app/configuration/configuration';
import type { WebViewSource } from '@/platform/web-view/webViewProps';

export enum MijnVelunoPage {
  FORGOT_PASSWORD = '/account/forgotpassword/',
  CARD_PRODUCT = '/account/cardproduct/',
  CHANGE_IBAN = '/account/changeiban/',
}

/** A page of the account site for a web view, logged in where there is a token. */
export function accountSiteSource(path: string, webViewToken: string | undefined): WebViewSource {
  const site = configuration.MIJN_VELUNO_URL;
  const login = webViewToken ? { site, headers: { Authorization: `bearer ${webViewToken}` } } : undefined;
  return { url: `${site}${path}`, login };
}
