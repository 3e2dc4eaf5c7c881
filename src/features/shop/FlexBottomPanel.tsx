/*
 * Frames the content at the foot of a modal and keeps it clear of the system's home line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { useSystemBars } from '@/design-system/screens/useSystemBars';
import { styleConsts } from '@/design-system/style/styleConsts';

/** Stays below the scrolling content of a modal, with the button that leads on. */
export function FlexBottomPanel({ children }: { children: ReactNode }) {
  const { homeLine } = useSystemBars();
  // The specific `paddingBottom` wins over the panel's general `padding`, so the home line comes
  // on top of the usual space.
  return <View style={[styles.panel, { paddingBottom: styleConsts.spacing16 + homeLine }]}>{children}</View>;
}

/**
 * Shares its border with the bottom sheets, minus the side that meets the screen's edge.
 */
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
