import { StyleSheet } from 'react-native';
import { styleConsts } from '@/design-system/style/styleConsts';

/** The scrolling content of the shop's pages and modals. */
export const pageStyles = StyleSheet.create({
  content: {
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  apart: { marginTop: styleConsts.spacing8 },
});
