/*
 * Shows the trips of one flex card within a period, under a filter for card and dates. The choices
 * live here: the card goes to useFlexTrips, which loads all its trips, while the period is applied
 * on the device, so a change of dates needs no new request. When no trip is left to list, the
 * empty component works out why.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { useToday } from '@/design-system/hooks/useToday';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { NoticeCard } from '../views/NoticeCard';
import { MijnVelunoTripView } from './MijnVelunoTripView';
import { isReversed, type Period, tripsInPeriod } from './period';
import { TripsFilter } from './TripsFilter';
import { useFlexTrips } from './useFlexTrips';

export function MijnVelunoTripsScreen() {
  const [chosenId, setChosenId] = useState<string>();
  // Holds just the days that were picked; the others keep following today.
  const [chosenDays, setChosenDays] = useState<Partial<Period>>({});
  const { cards, cardProductId, trips } = useFlexTrips(chosenId);
  const today = useToday();
  // The picked days come last and so win. On 15 May, with only from set to 1 May, the period runs
  // from 1 to 15 May; with nothing picked it starts on 15 April.
  const period = { from: today.minus({ months: 1 }), to: today, ...chosenDays };

  // A reversed period matches no trips, so its warning can sit in the empty component, where it
  // goes before the state of the queries.
  return (
    <Screen>
      <FlatList
        data={tripsInPeriod(trips.data ?? [], period)}
        renderItem={({ item }) => (
          <View style={styles.entry}>
            <MijnVelunoTripView trip={item} />
          </View>
        )}
        ListHeaderComponent={
          <TripsFilter
            flexCards={cards.data ?? []}
            cardProductId={cardProductId}
            onCardChange={setChosenId}
            period={period}
            onPeriodChange={(days) => setChosenDays({ ...chosenDays, ...days })}
          />
        }
        ListEmptyComponent={
          <View style={styles.entry}>
            {isReversed(period) ? (
              <ReversedPeriod />
            ) : (
              <NoTrips cards={cards} trips={trips} isChosen={!!cardProductId} />
            )}
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

function ReversedPeriod() {
  const { dateWarning, dateWarningTryAgain } = i18n.screens.mijnVeluno.myTravelHistory;
  return <LumoraCard type="tip" message={dateWarning} secondaryMessage={dateWarningTryAgain} testID="dateWarning" />;
}

type NoTripsProps = Pick<ReturnType<typeof useFlexTrips>, 'cards' | 'trips'> & { isChosen: boolean };

/**
 * The cards come first, since without one there are no trips to ask for. The trips query is
 * consulted only once a card is known, as it is disabled before that. If it has loaded, this view
 * being shown means that no trip fell within the period, so its result isn't looked at.
 */
function NoTrips({ cards, trips, isChosen }: NoTripsProps) {
  const { noHistory, chooseCard } = i18n.screens.mijnVeluno.myTravelHistory;
  const noneFound = <NoticeCard text={noHistory} testID="noHistoryWarning" />;

  return (
    <QueryView query={cards} nothing={noneFound}>
      {() => (isChosen ? <QueryView query={trips}>{() => noneFound}</QueryView> : <NoticeCard text={chooseCard} />)}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: styleConsts.screenBottomPadding },
  entry: { paddingHorizontal: styleConsts.spacing16, paddingTop: styleConsts.spacing16 },
});
