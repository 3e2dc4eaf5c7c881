/*
 * Lays out an editor as a map on top and a scrolling form panel below it. The panel has the height
 * the caller gives, and the map fills what is left.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface EditorScreenProps {
  title: string;
  map: ReactNode;
  panelHeight: DimensionValue;
  children: ReactNode;
}

/** A map of what is being edited, over a panel with the form. */
export function EditorScreen({ title, map, panelHeight, children }: EditorScreenProps) {
  // The title appears twice, in the navigation header and as the heading of the panel.
  useHeaderTitle(title);

  // With the keyboard open, a tap on a button in the form reaches that button at once, because the
  // scroll view leaves handled taps to its children.
  return (
    <Screen>
      <View style={flexStyles.flex1}>{map}</View>
      <View style={[styles.panel, { height: panelHeight }]} testID="bottom-view">
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Text variant="heading3" accessibilityRole="header">
            {title}
          </Text>
          {children}
        </ScrollView>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopWidth: 1, borderTopColor: Colors.dolphinGrey },
  form: { gap: styleConsts.spacing16, padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
