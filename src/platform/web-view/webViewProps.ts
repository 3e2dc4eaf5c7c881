import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewSource {
  url: string;
  /**
   * Headers that log the visitor in to the site whose addresses begin with `site`. A phone sends them for the first
   * page, after which the site's cookie takes over. A browser keeps no cookie, and sends them for every page of the site.
   */
  login?: { site: string; headers: Record<string, string> };
}

export interface WebViewNavigation {
  url: string;
  /** Often the address, while the page loads. */
  title?: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewHttpError {
  url: string;
  statusCode: number;
}

export interface WebViewHandle {
  goBack(): void;
  stopLoading(): void;
}

/** A web view is always private: no cookie, cache or storage outlasts it. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** When a page begins to load and when it has loaded, so more than once for one address. */
  onNavigationStateChange?: (state: WebViewNavigation) => void;
  onHttpError?: (error: WebViewHttpError) => void;
  /** A page has loaded, or has failed to. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
