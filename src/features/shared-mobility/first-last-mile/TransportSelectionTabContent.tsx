/*
 * Lists the ways to travel a first or last mile as buttons. When availability matters, the shared
 * types get a button that looks for vehicles near the departure, and a warning below explains why
 * none could be looked up. Otherwise they get the same plain button as the private types.
 */
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { styleConsts } from '@/design-system/style/styleConsts';
import { FirstLastMileTransportTypes, isMaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import { usePickupLocationsQuery } from '../public/facilities/useMaasLocationsQuery';
import { BasicTransportSelectionButton, MaasTransportSelectionButton } from './transportSelectionButtons';

interface Props {
  selectedTransportType: TransportType;
  showMaasAvailability: boolean;
  /** Absent while the traveller's position is not known. */
  departureCoordinate?: Coordinate;
  onPress(transportType: TransportType): void;
  testID: string;
}

/**
 * The selected type and onPress travel on to the buttons untouched in the rest object.
 */
export function TransportSelectionTabContent({ showMaasAvailability, departureCoordinate, testID, ...button }: Props) {
  return (
    <View style={styles.list} testID={testID}>
      {FirstLastMileTransportTypes.map((type) =>
        showMaasAvailability && isMaasTransportType(type) ? (
          <MaasTransportSelectionButton key={type} {...button} transportType={type} coordinate={departureCoordinate} />
        ) : (
          <BasicTransportSelectionButton key={type} {...button} transportType={type} />
        ),
      )}
      {showMaasAvailability && <UnknownAvailabilityWarning coordinate={departureCoordinate} />}
    </View>
  );
}

/** Says why no vehicles are offered, unless there simply are none. */
function UnknownAvailabilityWarning({ coordinate }: { coordinate?: Coordinate }) {
  // Hooks must run in the same order at each render, so the three queries come before the early
  // returns, even without a coordinate.
  const bicycles = usePickupLocationsQuery(coordinate, 'PublicBicycle');
  const electricBicycles = usePickupLocationsQuery(coordinate, 'PublicElectricBicycle');
  const mopeds = usePickupLocationsQuery(coordinate, 'PublicMoped');
  if (!coordinate) return <WarningCard text={i18n.planner.modals.firstLastMile.noPosition} />;
  // True just for a query that failed before it ever had data. A failed refresh leaves the earlier
  // vehicles on offer and gives no warning.
  const failed = [bicycles, electricBicycles, mopeds].filter(({ isLoadingError }) => isLoadingError);
  if (failed.length === 0) return null;
  // Loads again only what failed: if just the mopeds did, the bicycles are left alone.
  const retry = () => Promise.all(failed.map(({ refetch }) => refetch()));
  return <LoadFailure message={i18n.map.tabs.maas.networkError.message} onRetry={retry} isSmall />;
}

const styles = StyleSheet.create({
  list: { gap: styleConsts.spacing8, padding: styleConsts.spacing16 },
});
