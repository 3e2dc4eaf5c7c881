import { StyleSheet } from 'react-native';
import { DefaultBottomSheetHeight } from '@/design-system/bottom-sheet/DefaultBottomSheetHeight';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';

export const mapBottomSheetSnapPoints = [140, DefaultBottomSheetHeight, '80%'];

/** Above the map, and below the search box. */
export const mapBottomSheetZIndex = 1;

export const mapSheetStyles = StyleSheet.create({
  sheet: { backgroundColor: Colors.clearBlue },
  header: { alignSelf: 'stretch', paddingHorizontal: styleConsts.spacing16, paddingBottom: styleConsts.spacing8 },
  body: { gap: styleConsts.spacing8, paddingHorizontal: styleConsts.spacing16, paddingBottom: styleConsts.spacing16 },
});
