/*
 * Plays a scripted swipe over the board, driven by one shared value, `millis`. `demoValuesAt`
 * turns that time into opacities, a hand position and a scale, and the derived values and styles
 * below pass these on to the panel, the line and the hand. A finished run and a tap both end in
 * `onCancel`.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors } from '@/design-system/colors/Colors';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import { Pressable } from '@/design-system/pressable/Pressable';
import { boxShadow } from '@/design-system/style/boxShadow';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { BoardSize } from '../board/boardLayout';
import { SwipeLine } from '../board/SwipeLine';
import { demoMillis, demoValuesAt } from './demoScript';
import { PointingHand } from './PointingHand';

/** A hand shows once how to swipe. It ends by itself, or at a tap. */
export function SwipePlannerDemo({ boardSize, onCancel }: { boardSize: BoardSize; onCancel(): void }) {
  // Fractions of the board, so the path fits each size: 300 by 675 gives a start of (75, 540) and
  // an end of (225, 135).
  const start = { x: 0.25 * boardSize.width, y: 0.8 * boardSize.height };
  const end = { x: 0.75 * boardSize.width, y: 0.2 * boardSize.height };
  const millis = useSharedValue(0);

  useEffectOnViewActive(() => {
    millis.set(0);
    // Linear over `demoMillis`, so the value equals the milliseconds elapsed; the easing is done
    // per step in the script. Setting 0 first makes a new run begin at the start.
    millis.set(
      withTiming(demoMillis, { duration: demoMillis, easing: Easing.linear }, (hasFinished) => {
        'worklet';
        // An animation that is interrupted calls back with false, and must not close the demo.
        if (hasFinished) scheduleOnRN(onCancel);
      }),
    );
  });

  const values = useDerivedValue(() => demoValuesAt(millis.get()));
  const lineStart = useDerivedValue(() => start);
  const lineOpacity = useDerivedValue(() => values.get().line);
  // The hand comes in from 50 to the left of and 100 above the start. A `handStop` of 1.5 is
  // halfway along the drag: (150, 337.5) on that same board. The line ends at this point too, so
  // it grows with the hand.
  const fingertip = useDerivedValue(() => ({
    x: interpolate(values.get().handStop, [0, 1, 2], [start.x - 50, start.x, end.x]),
    y: interpolate(values.get().handStop, [0, 1, 2], [start.y - 100, start.y, end.y]),
  }));
  const panel = useAnimatedStyle(() => ({ opacity: values.get().panel }));
  const firstText = useAnimatedStyle(() => ({ opacity: values.get().firstText }));
  const secondText = useAnimatedStyle(() => ({ opacity: values.get().secondText }));
  // The scale stands last so that it shrinks the hand alone; placed before the translations it
  // would shrink those as well and pull the hand off its path.
  const hand = useAnimatedStyle(() => ({
    opacity: values.get().hand,
    transform: [
      { translateX: fingertip.get().x },
      { translateY: fingertip.get().y },
      { scale: values.get().handScale },
    ],
  }));

  const { info1, info2 } = i18n.screens.swipe.demo;
  return (
    <Pressable onPress={onCancel} accessibilityLabel={info1} style={styles.layer} testID="swipe-demo">
      <Animated.View style={[styles.panel, panel]}>
        <Animated.View style={firstText}>
          <Text variant="heading5" color={Colors.white} align="center">
            {info1}
          </Text>
        </Animated.View>
        <Animated.View style={[styles.secondText, secondText]}>
          <Text variant="heading5" color={Colors.white} align="center">
            {info2}
          </Text>
        </Animated.View>
      </Animated.View>
      <SwipeLine start={lineStart} end={fingertip} opacity={lineOpacity} />
      <Animated.View style={[styles.hand, hand]}>
        <PointingHand />
      </Animated.View>
    </Pressable>
  );
}

/**
 * The offsets of `hand` put its fingertip, at (50, 30) in a box of 100, on the layer's origin, so
 * that translating by `fingertip` lands the tip there. `secondText` is absolute to lie over the
 * first text, which alone sizes the panel.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 60,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  panel: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    borderRadius: 20,
    backgroundColor: Colors.deepOcean,
    ...boxShadow(15),
  },
  secondText: { position: 'absolute' },
  hand: { position: 'absolute', top: -30, left: -50, width: 100, height: 100 },
});
