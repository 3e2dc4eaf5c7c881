import { StyleSheet } from 'react-native';
import { styleConsts } from './styleConsts';

export const spinnerStyles = StyleSheet.create({
  screenSpinner: { marginTop: 12 },
});

export const lumoraStyles = StyleSheet.create({
  cardWithMargin: { margin: 12 },
});

const { borderColor, borderWidth } = styleConsts.bottomSheet;

/** For content shown inside a bottom sheet, so that the sheet's border runs on beside it. */
export const bottomSheetStyles = StyleSheet.create({
  contentBorderStyle: {
    borderLeftWidth: borderWidth,
    borderRightWidth: borderWidth,
    borderLeftColor: borderColor,
    borderRightColor: borderColor,
  },
});
