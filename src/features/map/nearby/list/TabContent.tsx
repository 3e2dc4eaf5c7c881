/*
 * Chooses the centre of a tab's list and draws the list component it is given around it. A
 * searched place wins over the device's position, which counts only once it is acquired. With
 * neither, a declined location gives a card that says so, and every other status gives a spinner.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import type { Coordinate } from '@/app/travel-information/location';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { NearbyLocation } from '@/design-system/map/nearby/NearbyLocation';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { placeId } from '@/features/planner/public/places/placeId';
import { i18n } from '@/localisation/v2/i18n';
import { mapSheetStyles } from '../../mapSheets';
import { useMapContext } from '../state/MapContext';

export interface ItemListProps {
  centre: Coordinate;
}

/** A tab's list around the searched place, or else around the traveller. */
export function TabContent({ ItemList }: { ItemList: ComponentType<ItemListProps> }) {
  const { currentSearchLocation: searched } = useMapContext();
  const { geoLocation } = useLocation();
  // The acquired location serves as a coordinate itself. With a search set, the status of the
  // device's location no longer matters.
  const centre = searched?.coordinate ?? (isAcquiredGeoLocation(geoLocation) ? geoLocation : undefined);

  // Only a declined location goes on without a centre, since waiting would bring nothing there.
  if (!centre && geoLocation.status !== 'declined') return <Spinner style={spinnerStyles.screenSpinner} />;
  return (
    <View style={mapSheetStyles.body}>
      {centre ? (
        <>
          <NearbyLocation displayName={searched?.displayName} />
          {/* The rows stay while the traveller walks on, but never under the name of another place. */}
          <ItemList key={searched && placeId(searched)} centre={centre} />
        </>
      ) : (
        <LumoraCard type="oeps" message={i18n.map.tabs.locationDeclined} />
      )}
    </View>
  );
}
