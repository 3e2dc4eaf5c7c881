import { StyleSheet } from 'react-native';
import { styleConsts } from './styleConsts';

export const flexStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  alignCenter: { alignItems: 'center' },
  alignEnd: { alignItems: 'flex-end' },
  justifyCenter: { justifyContent: 'center' },
  textCenter: { textAlign: 'center' },
  justifySpaceBetween: { justifyContent: 'space-between' },
  grow1: { flexGrow: 1 },
  shrink1: { flexShrink: 1 },
  flex1: { flex: 1 },
  // A browser takes the basis of `flex: 0` for 0 and lets the view collapse; phones keep its own size.
  flex0: { flex: 0, flexBasis: 'auto', flexShrink: 0 },
  gap2: { gap: 2 },
  gap4: { gap: styleConsts.spacing4 },
  gap8: { gap: styleConsts.spacing8 },
  gap12: { gap: styleConsts.spacing12 },
  wrap: { flexWrap: 'wrap' },
});
