import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FetchedPage, fetchPage } from './fetchPage.web';
import type { PageRequest } from './pageBridge.web';
import type { WebViewProps } from './webViewProps';

type Browsing = Pick<WebViewProps, 'source' | 'onNavigationStateChange' | 'onHttpError' | 'onLoadEnd'>;

/** The page that is shown and those before it, with the events that a phone's web view gives. */
export function usePages(browsing: Browsing) {
  const [page, setPage] = useState<FetchedPage>();
  const history = useRef<string[]>([]);
  const pending = useRef<AbortController>(null);
  // A page arrives later than the drawing that asked for it.
  const latest = useRef(browsing);
  useEffect(() => {
    latest.current = browsing;
  });

  async function load(request: PageRequest, earlier: string[]) {
    pending.current?.abort();
    pending.current = new AbortController();
    const { signal } = pending.current;
    const canGoBack = earlier.length > 0;

    latest.current.onNavigationStateChange?.({ url: request.url, title: request.url, loading: true, canGoBack });
    const fetched = await fetchPage(request, latest.current.source.login, signal);
    if (signal.aborted) return;

    const { url, title, status } = fetched;
    // A form that comes back with its faults takes its own place.
    history.current = earlier.at(-1) === url ? earlier : [...earlier, url];
    setPage(fetched);
    if (status && status >= 400) latest.current.onHttpError?.({ url, statusCode: status });
    latest.current.onNavigationStateChange?.({ url, title, loading: false, canGoBack: history.current.length > 1 });
    latest.current.onLoadEnd?.();
  }

  const start = useEffectEvent((url: string) => load({ url }, []));
  useEffect(() => {
    start(browsing.source.url);
    return () => pending.current?.abort();
  }, [browsing.source.url]);

  return {
    page,
    open: (request: PageRequest) => load(request, history.current),
    goBack() {
      const url = history.current.at(-2);
      if (url) load({ url }, history.current.slice(0, -2));
    },
    stopLoading() {
      pending.current?.abort();
      latest.current.onLoadEnd?.();
    },
  };
}
