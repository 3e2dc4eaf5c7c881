import type { ViewStyle } from 'react-native';

/** For a scroll view whose content changes its height with the scrolling itself: browsers would scroll against it. */
export const withoutAnchoring: ViewStyle = {};
