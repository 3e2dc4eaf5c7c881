/*
 * Lays a spinner over a web view for as long as the loading flag is true. The flag starts true,
 * follows the navigation state when the spinner covers every page, and is cleared at the end of a
 * load in both modes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/web-view/WebView';
import type { WebViewProps } from '@/platform/web-view/webViewProps';
import { Colors } from '../colors/Colors';
import { Spinner } from '../spinner/Spinner';

interface Props extends Pick<WebViewProps, 'ref' | 'source' | 'onNavigationStateChange' | 'onHttpError'> {
  /** Which loads the spinner covers. */
  spinner?: 'everyPage' | 'firstPage';
}

/** A private web view that fills its parent. */
export function WebPage({ spinner = 'everyPage', onNavigationStateChange, ...rest }: Props) {
  const [isLoading, setIsLoading] = useState(true);

  return (
    <View style={styles.page}>
      <WebView
        {...rest}
        onNavigationStateChange={(state) => {
          // With 'firstPage' nothing raises the flag again, so once the first load has ended,
          // later pages open without a spinner.
          if (spinner === 'everyPage') setIsLoading(state.loading);
          // This handler takes the place of the caller's on the web view, so the caller's has to
          // be called from here.
          onNavigationStateChange?.(state);
        }}
        onLoadEnd={() => setIsLoading(false)}
        style={styles.page}
        testID="webview"
      />
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <PageSpinner />
        </View>
      )}
    </View>
  );
}

/** Stands in the place of a page that isn't there yet. */
export function PageSpinner() {
  return <Spinner style={[styles.page, styles.spinner]} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.clearBlue },
  spinner: { justifyContent: 'center' },
});
