/*
 * Draws a journey as a card that can be pressed, with its content chosen by whether the journey is
 * cancelled. A press stores the journey in the planner and then opens the details.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { Journey } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { usePlanner } from '../planning/PlannerContext';
import { CancelledJourney } from './CancelledJourney';
import { RunningJourney } from './RunningJourney';
import { sayJourney } from './sayJourney';
import { UnfoldingView } from './UnfoldingView';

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
    // The navigation call takes no journey, so the choice travels through the planner and is set
    // before the screen opens.
    setSelectedJourney(journey);
    navigator.navigateToJourneyDetails();
  }

  return (
    <UnfoldingView unfolds={unfolds}>
      <PressableWithOnPressedStyle
        onPress={open}
        onPressedColor="#E9ECEE"
        accessibilityLabel={sayJourney(journey)}
        accessibilityState={{ selected }}
        style={[styles.card, selected && styles.selected]}
        testID="trip-summary-btn"
      >
        {journey.isCancelledJourney ? <CancelledJourney journey={journey} /> : <RunningJourney journey={journey} />}
      </PressableWithOnPressedStyle>
    </UnfoldingView>
  );
}

/**
 * The border is there in both states and only changes from transparent to blue. If it were added
 * on selection, the content would shift by 1.5 on each side.
 */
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
