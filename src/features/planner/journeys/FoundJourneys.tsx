import { type RefObject, useDeferredValue, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { groupBy } from '@/app/lists/lists';
import type { Journey } from '@/app/travel-information/journey';
import { useAnnouncedResults } from '@/design-system/hooks/useAnnouncedResults';
import { StayInPlace } from '@/design-system/scroll/StayInPlace';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { JourneyListState } from '../public/planning/useJourneyList';
import { JourneySummary } from '../public/summary/JourneySummary';
import { fromISODate } from '../public/summary/journeyTimes';
import { LoadMoreView } from './LoadMoreView';

/** The one that fits best, and the one before it. */
const drawnFirst = 2;

interface Props {
  list: JourneyListState;
  /** In which the list stands. */
  scrollView: RefObject<ScrollView | null>;
}

export function FoundJourneys({ list, scrollView }: Props) {
  const firstCard = useRef<View>(null);
  const earlierButton = useRef<View>(null);
  const laterButton = useRef<View>(null);
  // The others follow as soon as the first ones are on the screen.
  const isComplete = useDeferredValue(true, false);
  const journeys = isComplete ? list.allJourneys : list.allJourneys.slice(0, drawnFirst);
  const days = Object.entries(groupBy(journeys, dayOf));
  const cameInAbove = new Set(list.allJourneys.slice(0, list.earlierCount));

  useAnnouncedResults(list.allJourneys.length);

  // A message comes in beside the button that was pressed, journeys come in beside those that are looked at.
  let underFinger = firstCard;
  if (list.isLoadingEarlier || list.earlierError) underFinger = earlierButton;
  if (list.isLoadingLater || list.laterError) underFinger = laterButton;

  if (journeys.length === 0) return <View testID="journey-list" />;
  return (
    <StayInPlace scrollView={scrollView} anchor={underFinger}>
      <View style={styles.list} testID="journey-list">
        <LoadMoreView
          direction="earlier"
          onLoadMore={list.fetchEarlierPage}
          loadMoreError={list.earlierError}
          isLoading={list.isLoadingEarlier}
          isDisabled={!list.earlierJourneysPossible}
          buttonRef={earlierButton}
        />
        {days.map(([day, ofDay]) => (
          <View key={day} style={styles.day}>
            {days.length > 1 && (
              <Text variant="paragraphBold" accessibilityRole="header">
                {day}
              </Text>
            )}
            {ofDay.map((journey) => (
              <View key={journey.journeyId} ref={journey === journeys[0] ? firstCard : undefined}>
                <JourneySummary
                  journey={journey}
                  selected={journey.journeyId === list.preferredJourneyId}
                  unfolds={!cameInAbove.has(journey)}
                />
              </View>
            ))}
          </View>
        ))}
        {isComplete && (
          <LoadMoreView
            direction="later"
            onLoadMore={list.fetchLaterPage}
            loadMoreError={list.laterError}
            isLoading={list.isLoadingLater}
            isDisabled={!list.laterJourneysPossible}
            buttonRef={laterButton}
          />
        )}
      </View>
    </StayInPlace>
  );
}

/** "Wed, 10 April" */
function dayOf({ departureDatetime }: Journey): string {
  return toLocalString(fromISODate(departureDatetime), { weekday: 'short', day: 'numeric', month: 'long' });
}

const styles = StyleSheet.create({
  list: { padding: styleConsts.spacing12, gap: styleConsts.spacing12 },
  day: { gap: styleConsts.spacing12 },
});
