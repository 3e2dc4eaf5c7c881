import { StyleSheet } from 'react-native';
import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';

const { borderColor, borderWidth, borderRadius } = styleConsts.bottomSheet;

export const sheetStyles = StyleSheet.create({
  background: {
    backgroundColor: Colors.white,
    borderColor,
    borderTopWidth: borderWidth,
    borderLeftWidth: borderWidth,
    borderRightWidth: borderWidth,
    borderTopLeftRadius: borderRadius,
    borderTopRightRadius: borderRadius,
  },
});
