import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetBackground } from '@/design-system/bottom-sheet/SheetBackground';
import { sheetStyles } from '@/design-system/bottom-sheet/sheetStyles';
import { Colors } from '@/design-system/colors/Colors';
import { sheetSnapPoints } from './sheetSnapPoints';

/** The package's own sheet, without the parts that tell a screen reader that they are sliders. */
export function TrialSheet({ backgroundStyle, ...rest }: BottomSheetProps & { ref?: Ref<BottomSheet> }) {
  return (
    <BottomSheet
      snapPoints={sheetSnapPoints}
      enableDynamicSizing={false}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      backgroundComponent={SheetBackground}
      backgroundStyle={[sheetStyles.background, backgroundStyle]}
      handleComponent={Grip}
      {...rest}
    />
  );
}

function Grip() {
  return <View style={styles.grip} />;
}

const styles = StyleSheet.create({
  grip: { alignSelf: 'center', width: 30, height: 4, margin: 10, borderRadius: 4, backgroundColor: Colors.squidInk },
});
