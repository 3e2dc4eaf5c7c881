import { type BottomSheetHandleProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { useContext, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { Pressable } from '../pressable/Pressable';
import { SheetStepContext } from './SheetStepContext';

/** Where one takes hold of a sheet. Pressing it, or an arrow key, does what dragging does. */
export function SheetGrip({ style }: BottomSheetHandleProps & { style?: StyleProp<ViewStyle> }) {
  const { step, toggle } = useContext(SheetStepContext);
  const { animatedPosition } = useBottomSheet();
  const positionBefore = useRef(0);

  const onKeyDown = ({ key }: { key: string }) => {
    if (key === 'ArrowUp') step(1);
    if (key === 'ArrowDown') step(-1);
  };

  return (
    <Pressable
      accessibilityLabel={i18n.components.sheetGrip.accessibilityLabel}
      onPressIn={() => {
        positionBefore.current = animatedPosition.get();
      }}
      onPress={() => {
        // In a browser letting go after dragging is a press, too.
        if (Math.abs(animatedPosition.get() - positionBefore.current) < 2) toggle();
      }}
      style={[styles.area, style]}
      testID="bottom-sheet-handle"
      {...{ onKeyDown }}
    >
      <View style={styles.grip} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center' },
  grip: { width: 75, height: 6, marginTop: 15, borderRadius: 8, backgroundColor: '#00000040' },
});
