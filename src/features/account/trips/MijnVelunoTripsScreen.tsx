import { DateTime } from 'luxon';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { NoticeCard } from '../views/NoticeCard';
import { MijnVelunoTripView } from './MijnVelunoTripView';
import { isReversed, type Period, tripsInPeriod } from './period';
import { TripsFilter } from './TripsFilter';
import { useFlexTrips } from './useFlexTrips';

export function MijnVelunoTripsScreen() {
  const [cardProductId, setCardProductId] = useState<string>();
  const [period, setPeriod] = useState<Period>(() => ({
    from: DateTime.now().minus({ months: 1 }),
    to: DateTime.now(),
  }));
  const { flexCards, trips, isLoading, retry } = useFlexTrips(cardProductId);
  const mustChoose = flexCards.length > 0 && !cardProductId;

  return (
    <Screen>
      <FlatList
        data={tripsInPeriod(trips, period)}
        renderItem={({ item }) => (
          <View style={styles.entry}>
            <MijnVelunoTripView trip={item} />
          </View>
        )}
        ListHeaderComponent={
          <TripsFilter
            flexCards={flexCards}
            cardProductId={cardProductId}
            onCardChange={setCardProductId}
            period={period}
            onPeriodChange={setPeriod}
          />
        }
        ListEmptyComponent={
          <View style={styles.entry}>
            {isLoading ? <Spinner /> : <NoTrips period={period} retry={retry} mustChoose={mustChoose} />}
          </View>
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

interface NoTripsProps {
  period: Period;
  retry?: () => void;
  mustChoose: boolean;
}

function NoTrips({ period, retry, mustChoose }: NoTripsProps) {
  const { dateWarning, dateWarningTryAgain, noHistory, chooseCard } = i18n.screens.mijnVeluno.myTravelHistory;
  if (isReversed(period)) {
    return <LumoraCard type="tip" message={dateWarning} secondaryMessage={dateWarningTryAgain} testID="dateWarning" />;
  }
  if (retry) return <LoadFailure onRetry={retry} />;
  return <NoticeCard text={mustChoose ? chooseCard : noHistory} testID="noHistoryWarning" />;
}

const styles = StyleSheet.create({
  list: { paddingBottom: styleConsts.screenBottomPadding },
  entry: { paddingHorizontal: styleConsts.spacing16, paddingTop: styleConsts.spacing16 },
});
