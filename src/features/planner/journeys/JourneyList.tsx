import { type RefObject, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { groupBy } from '@/app/formatting/lists';
import type { Journey } from '@/app/travel-information/journey';
import { useRefresh } from '@/design-system/hooks/useRefresh';
import { StayInPlace } from '@/design-system/scroll/StayInPlace';
import { Spinner } from '@/design-system/spinner/Spinner';
import { columnStyles } from '@/design-system/style/columnStyles';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { usePlanner } from '../planning/PlannerContext';
import { JourneySummary } from './JourneySummary';
import { fromISODate } from './journeyTimes';
import { LoadMoreView } from './LoadMoreView';
import { PlanningError } from './PlanningError';
import { type JourneyListRequest, useJourneyList } from './useJourneyList';

interface Props {
  settings: JourneyListRequest;
  /** In which the list stands. */
  scrollView: RefObject<ScrollView | null>;
}

export function JourneyList({ settings, scrollView }: Props) {
  const firstCard = useRef<View>(null);
  const earlierButton = useRef<View>(null);
  const laterButton = useRef<View>(null);
  const { timeOptions, fixTime } = usePlanner();
  const list = useJourneyList(settings, () => {
    if (!timeOptions.dateTime.isNow()) return 'continue';
    // The fixed moment is another request, for which the list runs again.
    fixTime();
    return 'abort';
  });
  useRefresh('reset', list.reset);

  if (list.isInitialLoading) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (list.initialError) return <PlanningError error={list.initialError} onTryAgain={list.reset} />;

  const [firstJourney] = list.allJourneys;
  const hasJourneys = firstJourney !== undefined;
  const cameInAbove = new Set(list.allJourneys.slice(0, list.earlierCount));
  // A message comes in beside the button that was pressed, journeys come in beside those that are looked at.
  let underFinger = firstCard;
  if (list.isLoadingEarlier || list.earlierError) underFinger = earlierButton;
  if (list.isLoadingLater || list.laterError) underFinger = laterButton;
  return (
    <StayInPlace scrollView={scrollView} anchor={underFinger}>
      <View style={[columnStyles.column, styles.list]} testID="journey-list">
        {hasJourneys && (
          <LoadMoreView
            direction="earlier"
            onLoadMore={list.fetchEarlierPage}
            loadMoreError={list.earlierError}
            isLoading={list.isLoadingEarlier}
            isDisabled={!list.earlierJourneysPossible}
            buttonRef={earlierButton}
          />
        )}
        {Object.entries(groupBy(list.allJourneys, dayOf)).map(([day, journeys], position) => (
          <View key={day} style={styles.day}>
            {position > 0 && (
              <Text variant="paragraphBold" accessibilityRole="header">
                {day}
              </Text>
            )}
            {journeys.map((journey) => (
              <View key={journey.journeyId} ref={journey === firstJourney ? firstCard : undefined}>
                <JourneySummary
                  journey={journey}
                  selected={journey.journeyId === list.preferredJourneyId}
                  unfolds={!cameInAbove.has(journey)}
                />
              </View>
            ))}
          </View>
        ))}
        {hasJourneys && (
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
  return fromISODate(departureDatetime)
    .setLocale(i18n.getLanguage())
    .toLocaleString({ weekday: 'short', day: 'numeric', month: 'long' });
}

const styles = StyleSheet.create({
  list: { padding: styleConsts.spacing12, gap: styleConsts.spacing12 },
  day: { gap: styleConsts.spacing12 },
});
