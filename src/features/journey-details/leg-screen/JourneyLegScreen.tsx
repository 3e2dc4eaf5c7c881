import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { SharedRoutes } from '@/app/navigation/routes';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { defaultNavigationHeaderTitleTextProps } from '@/design-system/navigation/navigationHeader';
import { Screen } from '@/design-system/screens/Screen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { getLegSummaryText } from '../legs/getLegSummaryText';
import { useSelectedJourney, useSelectedJourneyRefresh } from '../selectedJourney';
import { JourneyLegCarousel } from './JourneyLegCarousel';
import { JourneyLegMap } from './JourneyLegMap';
import { JourneyLegRoute } from './JourneyLegRoute';
import { findLegIndex, includeFinalDestinationLeg } from './legCards';

/** The selected journey, one leg at a time. */
export function JourneyLegScreen({ route }: NativeStackScreenProps<SharedRoutes, 'journeyLegScreen'>) {
  const legs = useSelectedJourney()?.legs ?? [];
  useSelectedJourneyRefresh();
  const cards = includeFinalDestinationLeg(legs);
  const [position, setPosition] = useState(() => findLegIndex(legs, route.params.options.legId));
  const selectedIndex = Math.min(position, cards.length - 1);
  const selected = cards[selectedIndex];
  useLegAsTitle(selected);

  if (!selected) {
    return (
      <LumoraCard
        type="oeps"
        message={i18n.planner.journeyLeg.notFound}
        style={lumoraStyles.cardWithMargin}
        testID="no-journey-lumora"
      />
    );
  }
  return (
    <Screen testID="leg-screen">
      <JourneyLegMap legs={cards} selectedLegIndex={selectedIndex} />
      <BottomSheet>
        <JourneyLegCarousel key={cards.length} legs={cards} selectedLegIndex={selectedIndex} onSelect={setPosition} />
        <JourneyLegRoute calls={selected.calls} />
      </BottomSheet>
    </Screen>
  );
}

/** Of the back arrow and the logo together. */
const besideTitle = 150;

function useLegAsTitle(leg: JourneyLeg | undefined): void {
  const navigation = useNavigation();
  const width = useWindowDimensions().width - besideTitle;
  const summary = leg && getLegSummaryText(leg);
  useLayoutEffect(() => {
    if (summary === undefined) return;
    navigation.setOptions({
      headerTitle: () => (
        <Text
          {...defaultNavigationHeaderTitleTextProps}
          variant="paragraphBold"
          numberOfLines={2}
          // Both lines fit into an iPhone's header of 44 points.
          lineHeight={20}
          maxFontSizeMultiplier={1}
          accessibilityRole="header"
          style={{ width }}
          testID="leg-title"
        >
          {summary}
        </Text>
      ),
    });
  }, [navigation, summary, width]);
}
