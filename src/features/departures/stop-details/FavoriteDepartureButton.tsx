/*
 * Draws a heart that adds a stop to the favorites or takes it out, filled while the stop is a
 * favorite. Adding stores the location found for the stop code, so it needs that query's answer.
 * Removing goes through the planner's favorite locations and the departures store, as a stop can
 * be kept in either. Which of the two a press does is settled at each render by the favorite flag.
 */
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';
import { placeId } from '@/features/planner/public/places/placeId';
import { useFindLocationByStopCodeQuery } from '@/features/planner/public/places/placeQueries';
import { i18n } from '@/localisation/v2/i18n';
import { departuresStore } from '../public/favorites/departuresStore';
import { useIsFavoriteStopCode } from '../public/favorites/favoriteStopCodes';

export function FavoriteDepartureButton({ stopCode }: { stopCode: string }) {
  const locations = useService(locationsStore);
  const { removeFavoriteStop } = useService(departuresStore).actions;
  const dispatch = useAppDispatch();
  const favorites = useAppSelector(locations.selectors.getFavoriteLocations);
  const isFavorite = useIsFavoriteStopCode(stopCode);
  const { data: location } = useFindLocationByStopCodeQuery(stopCode);

  function add() {
    // Without a location there is nothing to store. The heart is already hidden in that case, so
    // this also narrows the type for the lines below.
    if (!location) return;
    // Every location type other than 'Station' is stored as 'Stop'.
    const favoriteType = location.type === 'Station' ? 'Station' : 'Stop';
    dispatch(locations.actions.addFavorite({ ...location, stopCode, favoriteType }));
  }

  /** By stop code too, so that it works without a connection. */
  function remove() {
    for (const favorite of favorites) {
      const id = placeId(favorite);
      // Either match is enough, so a favorite kept under another stop code still goes when its
      // place id equals that of the found location.
      if (favorite.stopCode === stopCode || id === location?.id) dispatch(locations.actions.removeFavorite({ id }));
    }
    // Runs even when the loop matched nothing, because this store holds favorite stops apart from
    // the planner's locations.
    dispatch(removeFavoriteStop(stopCode));
  }

  // A favorite keeps its heart while the location is missing, so that it can still be removed.
  // Other stops get one only once there is something to add.
  if (!isFavorite && !location?.id) return null;
  const { addFavorite, removeFavorite } = i18n.departures.stopDetails;
  const Heart = isFavorite ? Icons.heartFilled : Icons.heart;
  return (
    <Pressable
      onPress={isFavorite ? remove : add}
      hitSlop={15}
      style={styles.button}
      accessibilityLabel={(isFavorite ? removeFavorite : addFavorite).accessibilityLabel}
      testID="favorite-stop-button"
    >
      <Heart fill={Colors.white} style={iconSizeStyles.large} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: styleConsts.spacing12 },
});
