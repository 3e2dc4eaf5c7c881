import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';

/** Stays below the scrolling content of a modal, with the button that leads on. */
export function FlexBottomPanel({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.panel, { paddingBottom: styleConsts.spacing16 + bottom }]}>{children}</View>;
}

const { borderColor, borderWidth, borderRadius } = styleConsts.bottomSheet;

const styles = StyleSheet.create({
  panel: {
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing16,
    borderColor,
    borderWidth,
    borderBottomWidth: 0,
    borderTopLeftRadius: borderRadius,
    borderTopRightRadius: borderRadius,
    backgroundColor: Colors.white,
  },
});
