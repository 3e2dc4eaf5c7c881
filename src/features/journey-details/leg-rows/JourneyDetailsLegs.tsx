import { StyleSheet, View } from 'react-native';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { styleConsts } from '@/design-system/style/styleConsts';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isMaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import { type LegProps, mapToLegProps } from '../legs/mapToLegProps';
import { PickMaasPickupLocationLink } from '../pickup/PickMaasPickupLocationLink';
import { ReplanErrorModal } from '../pickup/ReplanErrorModal';
import { useReplanJourneyWithPickup } from '../pickup/useReplanJourneyWithPickup';
import { useSelectedJourney } from '../selectedJourney';
import { JourneyDetailsLeg } from './JourneyDetailsLeg';

export function JourneyDetailsLegs() {
  const journey = useSelectedJourney();
  const { locationFrom, locationTo } = usePlanner();
  const now = useCurrentTime({ seconds: 15 });
  const replanning = useReplanJourneyWithPickup();
  if (!journey) return null;

  const { legs, isCancelledJourney, isLastMileReplanned } = journey;
  const names = { from: locationFrom?.displayName, to: locationTo?.displayName };
  const rows = legs.map((leg, position) => mapToLegProps(leg, position, legs, now, names));
  const shownRows = rows.length === 1 ? rows.map(withBothEnds) : rows;
  return (
    <View style={styles.list}>
      {isCancelledJourney && (
        <WarningCard text={i18n.planner.journey.cancelled} style={styles.warning} testID="cancelled-journey-warning" />
      )}
      {shownRows
        .filter(({ isCancelled, specialAction }) => !isCancelled || specialAction === 'None')
        .map((leg) => (
          <JourneyDetailsLeg
            key={leg.id}
            leg={leg}
            link={
              !isLastMileReplanned &&
              endsOnSharedVehicle(leg) && <PickMaasPickupLocationLink leg={leg} replanning={replanning} />
            }
          />
        ))}
      {replanning.replanError && (
        <ReplanErrorModal error={replanning.replanError} onClose={replanning.closeErrorModal} />
      )}
    </View>
  );
}

/** What a leg hides, its neighbour shows: a journey of one leg has none. */
function withBothEnds(leg: LegProps): LegProps {
  const [departure, arrival] = [leg.departure, leg.arrival].map((end) => ({ ...end, isHidden: false }));
  return { ...leg, departure: departure!, arrival: arrival! };
}

function endsOnSharedVehicle({ isLast, isCancelled, transportType }: LegProps): boolean {
  return isLast && !isCancelled && isMaasTransportType(transportType);
}

const styles = StyleSheet.create({
  list: { paddingTop: styleConsts.spacing8 },
  warning: { marginHorizontal: styleConsts.spacing16, marginVertical: styleConsts.spacing8 },
});
