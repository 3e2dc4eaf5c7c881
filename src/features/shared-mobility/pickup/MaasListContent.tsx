/*
 * Shows the outcome of a locations query as one card of rows and hands the location of a pressed
 * row to the caller. QueryView stands between the query and the list: the card is drawn by the
 * function it gets as its child, which receives the loaded locations. With an acquired position of
 * the traveller the rows run from near to far, and otherwise they keep the order of the query.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import type { Coordinate } from '@/app/travel-information/location';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';
import { QueryView } from '@/design-system/query-view/QueryView';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import type { MaasLocation } from '../public/facilities/MaasLocation';
import { MaasLocationRow } from '../public/map/MaasLocationRow';

interface Props {
  locationsQuery: UseQueryResult<MaasLocation[]>;
  onLocationSelect(maasLocation: MaasLocation): void;
}

export function MaasListContent({ locationsQuery, onLocationSelect }: Props) {
  const { geoLocation } = useLocation();
  const { networkError, noResultsError } = i18n.map.tabs.maas;
  // Runs while the rows are drawn, so a new position of the traveller can reorder them without
  // another request.
  const inOrder = (locations: MaasLocation[]) =>
    isAcquiredGeoLocation(geoLocation) ? nearestFirst(locations, geoLocation) : locations;

  // Each row's key joins the id with its place in the list, because two locations may carry the
  // same id and React needs distinct keys among siblings.
  return (
    <QueryView
      query={locationsQuery}
      failure={networkError}
      nothing={noResultsError}
      mustBeFresh
      style={lumoraStyles.cardWithMargin}
    >
      {(locations) => (
        <Card style={styles.list}>
          {inOrder(locations).map((maasLocation, position) => (
            <View key={`${maasLocation.id}/${position}`} style={position > 0 && styles.divided}>
              <MaasLocationRow maasLocation={maasLocation} onPress={() => onLocationSelect(maasLocation)} />
            </View>
          ))}
        </Card>
      )}
    </QueryView>
  );
}

/**
 * Sorts a copy, since sort works in place and the array belongs to the query's cached data.
 * Distances of 120, 40 and 300 metres come out as 40, 120, 300, and equal ones keep their incoming
 * order.
 */
function nearestFirst(locations: readonly MaasLocation[], position: Coordinate): MaasLocation[] {
  const distanceTo = ({ markerCoordinates }: MaasLocation) => calcApproxDistanceInMeters(position, markerCoordinates);
  return [...locations].sort((a, b) => distanceTo(a) - distanceTo(b));
}

const styles = StyleSheet.create({
  list: { marginHorizontal: styleConsts.spacing8, marginBottom: styleConsts.screenBottomPadding, paddingTop: 0 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.grey },
});
