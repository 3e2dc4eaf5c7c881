import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';

export function WebView({ ref, source, onHttpError, ...rest }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    stopLoading: () => view.current?.stopLoading(),
  }));

  return (
    <NativeWebView
      {...rest}
      ref={view}
      incognito
      source={{ uri: source.url, headers: source.login?.headers }}
      onHttpError={({ nativeEvent }) => onHttpError?.(nativeEvent)}
    />
  );
}
