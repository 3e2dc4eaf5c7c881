/*
 * Styles for toggles in a wrapping grid, which may shrink so that it fits beside an icon.
 */
import { StyleSheet } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';

export const toggleStyles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: styleConsts.spacing8 },
  toggle: { minWidth: 64, paddingHorizontal: styleConsts.spacing8 },
});
