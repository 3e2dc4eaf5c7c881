import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/design-system/pressable/Pressable';
import { bottomSheetStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { SpokenView } from '@/platform/spoken-view/SpokenView';

interface Props {
  leftSideElement: ReactNode;
  routeCircleSegmentElement: ReactNode;
  nameElement: ReactNode;
  /** May be a button of its own: it stands beside the row's, where keyboard and screen reader reach it. */
  rightSideElement?: ReactNode;
  onPress?(): void;
  /** The stop in words, for a screen reader. */
  spoken: string;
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
  spoken,
  style,
  testID,
}: Props) {
  const stop = (
    <>
      {leftSideElement}
      <View style={styles.circle}>{routeCircleSegmentElement}</View>
      <View style={styles.name}>{nameElement}</View>
    </>
  );
  return (
    <View style={[styles.row, bottomSheetStyles.contentBorderStyle, style]} testID={testID}>
      {onPress ? (
        <Pressable
          onPress={onPress}
          accessibilityLabel={spoken}
          style={({ pressed }) => [styles.stop, pressed && styles.pressed]}
        >
          {stop}
        </Pressable>
      ) : (
        <SpokenView text={spoken} style={styles.stop}>
          {stop}
        </SpokenView>
      )}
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
