import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/design-system/pressable/Pressable';
import { bottomSheetStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';

interface Props {
  leftSideElement: ReactNode;
  routeCircleSegmentElement: ReactNode;
  nameElement: ReactNode;
  /** May be a button of its own: it stands beside the row's, where keyboard and screen reader reach it. */
  rightSideElement?: ReactNode;
  onPress?(): void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One stop in the list of a route; the circle segments of consecutive rows join into one line. */
export function RouteStopRow({
  leftSideElement,
  routeCircleSegmentElement,
  nameElement,
  rightSideElement,
  onPress,
  accessibilityLabel,
  style,
  testID,
}: Props) {
  return (
    <View style={[styles.row, bottomSheetStyles.contentBorderStyle, style]} testID={testID}>
      <Pressable
        onPress={onPress}
        accessibilityRole={onPress ? 'button' : 'none'}
        accessibilityLabel={accessibilityLabel}
        focusable={onPress !== undefined}
        style={({ pressed }) => [styles.stop, pressed && onPress && styles.pressed]}
      >
        {leftSideElement}
        <View style={styles.circle}>{routeCircleSegmentElement}</View>
        <View style={styles.name}>{nameElement}</View>
      </Pressable>
      {rightSideElement}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing12,
  },
  stop: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12, minHeight: 44 },
  pressed: { opacity: 0.6 },
  circle: { width: 20, alignItems: 'center', alignSelf: 'stretch' },
  name: { flex: 1, paddingVertical: styleConsts.spacing8 },
});
