import { StyleSheet } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { usePlanner } from '../planning/PlannerContext';
import { CancelledJourney } from './CancelledJourney';
import { RunningJourney } from './RunningJourney';

interface Props {
  journey: Journey;
  selected: boolean;
  /** Whether the card grows to its height; one that comes in above others would push them away. */
  unfolds?: boolean;
}

export function JourneySummary({ journey, selected, unfolds = true }: Props) {
  const { setSelectedJourney } = usePlanner();
  const navigator = useAppNavigator();

  function open() {
    setSelectedJourney(journey);
    navigator.planner.navigateToJourneyDetails();
  }

  return (
    <Animated.View style={unfolds && animations.unfolding}>
      <PressableWithOnPressedStyle
        onPress={open}
        onPressedColor="#E9ECEE"
        accessibilityState={{ selected }}
        style={[styles.card, selected && styles.selected]}
        testID="trip-summary-btn"
      >
        {journey.isCancelledJourney ? <CancelledJourney journey={journey} /> : <RunningJourney journey={journey} />}
      </PressableWithOnPressedStyle>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: styleConsts.spacing12,
    borderWidth: 1.5,
    borderColor: Colors.transparent,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.royalBlue },
});

const animations = css.create({
  unfolding: {
    animationName: { from: { maxHeight: 0, overflow: 'hidden' }, to: { maxHeight: 300, overflow: 'hidden' } },
    animationDuration: '600ms',
    // Most of the card is there in its first frame, so that a traveller can read, and press, at once.
    animationDelay: '-16ms',
    animationTimingFunction: cubicBezier(0.05, 0.9, 0.2, 1),
  },
});
