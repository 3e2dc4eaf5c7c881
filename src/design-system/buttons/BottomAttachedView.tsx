import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { styleConsts } from '../style/styleConsts';

interface BottomAttachedViewProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel that keeps to the bottom of the screen when it comes last in a column. */
export function BottomAttachedView({ style, children }: BottomAttachedViewProps) {
  return (
    <>
      <View style={styles.spacer} />
      <View style={[styles.panel, style]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  spacer: { flexGrow: 1 },
  panel: {
    padding: styleConsts.spacing8,
    borderTopLeftRadius: styleConsts.borderRadius12,
    borderTopRightRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.white,
  },
});
