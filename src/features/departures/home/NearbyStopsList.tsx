/*
 * Shows the stops around the user once a location has been acquired, and a card in their place
 * until then. The location check and the query sit in two components, so the query gets a real
 * coordinate.
 */
import { type AcquiredGeoLocation, isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useRefresh } from '@/design-system/hooks/useRefresh';
import { NoLocationLumoraCard } from '../public/stops/NoLocationLumoraCard';
import { StopsList } from '../public/stops/StopsList';
import { useNearbyStopsQuery } from '../public/stops/stopQueries';

export function NearbyStopsList() {
  const { geoLocation } = useLocation();
  if (!isAcquiredGeoLocation(geoLocation)) return <NoLocationLumoraCard />;
  return <NearbyStopsOfCoordinate currentCoordinate={geoLocation} />;
}

/**
 * Its own component because a hook may not follow the early return above.
 */
function NearbyStopsOfCoordinate({ currentCoordinate }: { currentCoordinate: AcquiredGeoLocation }) {
  const stops = useNearbyStopsQuery(currentCoordinate);
  useRefresh('nearbyStops', stops.refetch);
  return <StopsList stopsResult={stops} testID="nearby-stops" />;
}
