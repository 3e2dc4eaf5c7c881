import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Icons } from '@/design-system/icons/Icons';
import { InfoTextCard } from '@/design-system/menu/InfoCard';
import { MenuDragButton } from '@/design-system/menu/MenuDragButton';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { KeptListScreen } from '../editors/KeptListScreen';
import type { FavoriteJourneyAdviceLocation } from '../public/locations/FavoriteLocation';
import { locationsStore } from '../public/locations/locationsStore';
import { getFavoriteTypeIcon } from '../public/picker-rows/favoriteTypes';
import { getPickerLocationDescription } from '../public/picker-rows/pickerRow';
import type { PlanJourneyLocation } from '../public/places/PlanJourneyLocation';
import { placeId } from '../public/places/placeId';

export function FavoriteLocationsScreen({ route }: { route: RouteProp<RootRoutes, 'favoriteLocationsSettings'> }) {
  const navigator = useAppNavigator();
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(locationsStore);
  const favorites = useAppSelector(selectors.getFavoriteLocations);
  const texts = i18n.menu.favorites;

  function openEditor(picked: PlanJourneyLocation) {
    const location = picked.toJourneyAdviceLocation();
    const favorite = favorites.find((other) => placeId(other) === placeId(location));
    if (favorite) navigator.showEditFavoriteLocation(favorite);
    else navigator.showAddFavoriteLocation(location);
  }

  // A cancelled pick adds nothing.
  const add = () => navigator.locationPicker.pickLocation({ includeFavorites: false }).then(openEditor, () => {});

  return (
    <KeptListScreen
      testID="favorites"
      title={texts.title}
      description={texts.pageDescription}
      notice={
        route.params?.options?.showWidgetInfo && (
          <InfoTextCard testID="widget-info" text={texts.widgetInfo} style={styles.notice} />
        )
      }
      items={favorites}
      keyExtractor={placeId}
      renderItem={(favorite) => (
        <FavoriteRow favorite={favorite} onPress={() => navigator.showEditFavoriteLocation(favorite)} />
      )}
      onReorder={(reordered) => dispatch(actions.overrideFavorites(reordered))}
      addButton={{ testID: 'add-favorite', text: texts.addFavoriteButton.text, onPress: add }}
    />
  );
}

function FavoriteRow({ favorite, onPress }: { favorite: FavoriteJourneyAdviceLocation; onPress: () => void }) {
  return (
    <MenuDragButton
      testID={`fav-${placeId(favorite)}`}
      iconLeft={getFavoriteTypeIcon(favorite.favoriteType) ?? Icons.marker}
      label={
        <View style={menuStyles.shrinkIfNeeded}>
          <Text variant="paragraphBold">{favorite.displayName}</Text>
          <Text variant="label" numberOfLines={2}>
            {getPickerLocationDescription(favorite)}
          </Text>
        </View>
      }
      dragAccessibilityLabel={`${i18n.menu.favorites.drag}: ${favorite.displayName}`}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: styleConsts.spacing16, marginBottom: styleConsts.spacing16 },
});
