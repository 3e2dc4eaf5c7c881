import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { isOpenableAddress } from '../address-opener/isOpenableAddress';
import { openAddress } from '../address-opener/openAddress';
import { readPageRequest } from './pageBridge.web';
import { usePages } from './usePages.web';
import type { WebViewProps } from './webViewProps';

/**
 * A frame can neither send headers nor tell its address, title or status. So the app fetches each page itself and
 * shows it in a frame, from which links and forms are handed back.
 */
export function WebView({ ref, style, testID, ...browsing }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { page, open, goBack, stopLoading } = usePages(browsing);
  useImperativeHandle(ref, () => ({ goBack, stopLoading }));

  const follow = useEffectEvent(({ source, data }: MessageEvent) => {
    const request = page && source === frame.current?.contentWindow && readPageRequest(data, page);
    if (!request || !isOpenableAddress(request.url)) return;
    if (/^http/i.test(request.url)) open(request);
    else openAddress(request.url);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => follow(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {page && (
        <iframe
          // A frame that is used again would add its pages to the history of the app's own.
          key={page.id}
          ref={frame}
          title={page.title}
          {...(page.html ? { srcDoc: page.html } : { src: page.url })}
          // Without "allow-same-origin" the page is a stranger to the app's window and storage, wherever it came from.
          sandbox="allow-scripts allow-forms"
          referrerPolicy="no-referrer"
          style={frameStyle}
        />
      )}
    </View>
  );
}

const frameStyle: CSSProperties = { flex: 1, width: '100%', border: 0 };
