import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import type { Coordinate } from '@/app/travel-information/location';
import { Card } from '@/design-system/cards/Card';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';
import { Spinner } from '@/design-system/spinner/Spinner';
import { lumoraStyles, spinnerStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import type { MaasLocation } from '../public/facilities/MaasLocation';
import { MaasLocationRow } from '../public/map/MaasLocationRow';

interface Props {
  locationsQuery: UseQueryResult<MaasLocation[]>;
  onLocationSelect(maasLocation: MaasLocation): void;
}

export function MaasListContent({ locationsQuery: { data = [], isLoading, isError }, onLocationSelect }: Props) {
  const { geoLocation } = useLocation();
  const { networkError, noResultsError } = i18n.map.tabs.maas;
  if (isLoading) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (isError) return <LumoraCard type="oeps" {...networkError} style={lumoraStyles.cardWithMargin} />;
  if (data.length === 0)
    return <LumoraCard type="oeps" message={noResultsError.message} style={lumoraStyles.cardWithMargin} />;

  const locations = isAcquiredGeoLocation(geoLocation) ? nearestFirst(data, geoLocation) : data;
  return (
    <Card style={styles.list}>
      {locations.map((maasLocation, position) => (
        <View key={`${maasLocation.id}/${position}`} style={position > 0 && styles.divided}>
          <MaasLocationRow maasLocation={maasLocation} onPress={() => onLocationSelect(maasLocation)} />
        </View>
      ))}
    </Card>
  );
}

function nearestFirst(locations: readonly MaasLocation[], position: Coordinate): MaasLocation[] {
  const distanceTo = ({ markerCoordinates }: MaasLocation) => calcApproxDistanceInMeters(position, markerCoordinates);
  return [...locations].sort((a, b) => distanceTo(a) - distanceTo(b));
}

const styles = StyleSheet.create({
  list: { marginHorizontal: styleConsts.spacing8, marginBottom: styleConsts.screenBottomPadding, paddingTop: 0 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.grey },
});
