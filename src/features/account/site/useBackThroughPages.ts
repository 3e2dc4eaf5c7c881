import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import type { WebViewNavigation } from '@/platform/web-view/webViewProps';

/** Back from a screen that holds a web view leads through the pages that were read in it, and then out of the screen. */
export function useBackThroughPages(webView: RefObject<{ goBack(): void } | null>) {
  const navigation = useNavigation();
  const isLeaving = useRef(false);
  const [canGoBack, setCanGoBack] = useState(false);

  usePreventRemove(canGoBack, ({ data }) => {
    if (isLeaving.current) navigation.dispatch(data.action);
    else webView.current?.goBack();
  });

  return {
    followPages: (state: WebViewNavigation) => setCanGoBack(state.canGoBack),
    /** To be called before the screen closes by itself, whichever page is shown. */
    allowLeaving() {
      isLeaving.current = true;
    },
  };
}
