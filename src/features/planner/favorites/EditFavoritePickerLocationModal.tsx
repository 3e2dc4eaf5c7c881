import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { RootRoutes } from '@/app/navigation/routes';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { kmToLatitude, kmToLongitude } from '@/design-system/map/geo/LatLong';
import { Map } from '@/design-system/map/Map';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { Spinner } from '@/design-system/spinner/Spinner';
import { useStopFromExactLocationQuery } from '@/features/departures/public/stops/stopQueries';
import { i18n } from '@/localisation/v2/i18n';
import { EditorScreen } from '../editors/EditorScreen';
import type { FavoriteJourneyAdviceLocation } from '../public/locations/FavoriteLocation';
import { locationsStore } from '../public/locations/locationsStore';
import { getDefaultFavoriteType } from '../public/picker-rows/favoriteTypes';
import { placeId } from '../public/places/placeId';
import { isNetworkError } from '../public/planning/travelErrors';
import { EditFavoriteView } from './EditFavoriteView';

type Props = { route: RouteProp<RootRoutes, 'editFavoritePickerLocationModal'> };

export function EditFavoritePickerLocationModal({ route }: Props) {
  const { mode, location } = route.params.options;
  const { addFavorite, editFavorite } = i18n.modal.editFavoriteLocation;
  return (
    <EditorScreen
      title={mode === 'edit' ? editFavorite : addFavorite}
      panelHeight="65%"
      map={<PlaceMap location={location} />}
    >
      {mode === 'edit' ? <StoredFavorite favorite={location} /> : <NewFavorite location={location} />}
    </EditorScreen>
  );
}

function PlaceMap({ location: { coordinate, displayName } }: { location: JourneyAdviceLocation }) {
  const region = { ...coordinate, latitudeDelta: kmToLatitude(1), longitudeDelta: kmToLongitude(1) };
  return (
    <Map alwaysKeepFocused fitToRegion={region} minZoomLevel={1}>
      <RouteCircleMarker coordinate={coordinate} label={displayName} />
    </Map>
  );
}

/** A stop is stored with its code, by which the departures find it. */
function NewFavorite({ location }: { location: JourneyAdviceLocation }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { addFavorite } = useService(locationsStore).actions;
  const isStop = location.type === 'Stop' || location.type === 'Station';
  const lookUp = useStopFromExactLocationQuery({ coordinate: location.coordinate, queryOptions: { enabled: isStop } });

  if (isStop && lookUp.isPending) return <Spinner />;
  if (isStop && lookUp.isLoadingError) {
    const isOffline = isNetworkError(lookUp.error);
    return (
      <LoadFailure
        {...i18n.errorMessage[isOffline ? 'networkError' : 'default']}
        onRetry={lookUp.refetch}
        testID="stopcode-error"
      />
    );
  }
  return (
    <EditFavoriteView
      initialName={location.displayName}
      initialType={getDefaultFavoriteType(location.type)}
      onSave={(displayName, favoriteType) => {
        const stopCode = isStop ? lookUp.data?.stopCode : undefined;
        dispatch(addFavorite({ ...location, displayName, favoriteType, stopCode }));
        navigation.goBack();
      }}
    />
  );
}

function StoredFavorite({ favorite }: { favorite: FavoriteJourneyAdviceLocation }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { updateFavorite, removeFavorite } = useService(locationsStore).actions;
  const id = placeId(favorite);
  return (
    <EditFavoriteView
      initialName={favorite.displayName}
      initialType={favorite.favoriteType}
      onSave={(newName, newFavoriteType) => {
        dispatch(updateFavorite({ favoriteId: id, newName, newFavoriteType }));
        navigation.goBack();
      }}
      onRemove={() => {
        dispatch(removeFavorite({ id }));
        navigation.goBack();
      }}
    />
  );
}
