/*
 * Picks the styles for a route's two names: beside each other, or centred above each other when
 * the text is large.
 */
import { StyleSheet } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';

/** Where the names of a route's two ends stand. */
export function routeNamesLayout() {
  return hasLargeText() ? stacked : sideBySide;
}

/**
 * Equal flex gives both names the same width, so whatever stands between them stays in the middle.
 */
const sideBySide = StyleSheet.create({
  route: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  departure: { flex: 1, textAlign: 'right' },
  arrival: { flex: 1 },
});

const stacked = StyleSheet.create({
  route: { alignItems: 'center', gap: styleConsts.spacing4 },
  departure: { textAlign: 'center' },
  arrival: { textAlign: 'center' },
});
