import { uuidV4 } from '../random/uuidV4';
import { liesWithin } from './liesWithin';
import { bridgeScript, type PageRequest } from './pageBridge.web';
import type { WebViewSource } from './webViewProps';

export interface FetchedPage {
  id: string;
  /** After redirects. */
  url: string;
  title: string;
  status?: number;
  /** Absent where the app can't read the page: the frame then asks for it itself, without the login. */
  html?: string;
}

export async function fetchPage(
  { url, form, from = url }: PageRequest,
  login: WebViewSource['login'],
  signal: AbortSignal,
): Promise<FetchedPage> {
  const id = uuidV4();
  const mayLogIn = login && [url, from].every((address) => liesWithin(address, login.site));
  try {
    const response = await fetch(url, {
      method: form === undefined ? 'GET' : 'POST',
      body: form === undefined ? undefined : new URLSearchParams(form),
      // No other page may act for the customer. The browser drops "Authorization" when redirected to another host.
      headers: mayLogIn ? login.headers : undefined,
      credentials: 'omit',
      cache: 'no-store',
      referrerPolicy: 'no-referrer',
      signal,
    });
    const answer = { id, url: response.url, title: response.url, status: response.status };
    if (!response.headers.get('Content-Type')?.includes('text/html')) return answer;
    return { ...answer, ...prepare(await response.text(), answer) };
  } catch {
    return { id, url, title: url };
  }
}

/** Makes the page find its pictures and styles from within the frame, and hand its links and forms to the app. */
function prepare(html: string, { id, url }: FetchedPage): { title: string; html: string } {
  const page = new DOMParser().parseFromString(html, 'text/html');
  const base = Object.assign(page.createElement('base'), { href: url });
  const bridge = Object.assign(page.createElement('script'), { textContent: bridgeScript(id) });
  page.head.prepend(base, bridge);
  return { title: page.title || url, html: `<!doctype html>${page.documentElement.outerHTML}` };
}
