/*
 * Shows the tiles that the user has added and lets them choose, add or remove one. The list comes
 * from the touch-swipe store and a removal goes back to it as an action, while a press only hands
 * the tile to the parent. Adding asks the navigator for a place first and then passes that place
 * on to the navigator, so nothing is stored from here.
 */
import { View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { IconButton } from '@/design-system/buttons/IconButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { askToRemove } from '@/design-system/modals/askToRemove';
import { i18n } from '@/localisation/v1/i18n';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { GroupHeading } from './GroupHeading';
import { TileGrid } from './TileGrid';

export function OwnTilesPickerView({ setSelected }: { setSelected(poi: TouchSwipePoi): void }) {
  const dispatch = useAppDispatch();
  const navigator = useAppNavigator();
  const { actions, selectors } = useService(touchSwipeStore);
  const ownPois = useAppSelector(selectors.getOwnPOIs);
  const { header, title, remove } = i18n.screens.swipe.picker.ownTile;

  // A rejected pick counts as no choice: the catch turns it into undefined and the second step is
  // skipped.
  async function add() {
    const place = await navigator.locationPicker.pickLocation({ includeFavorites: true }).catch(() => undefined);
    if (place) navigator.showAddSwipePlannerLocation(place);
  }

  // The dispatch sits in the callback, so it waits until askToRemove calls it.
  function removeTile(poi: TouchSwipePoi) {
    askToRemove(remove, () => dispatch(actions.removeOwnPOI({ poi })));
  }

  // Without tiles a large button with text takes the place of the grid. Otherwise the same action
  // shrinks to an icon in the heading, which needs title.add as its spoken label.
  if (ownPois.length === 0) {
    return (
      <View>
        <GroupHeading text={header} />
        <TextButton
          variant="primary"
          iconLeft={Icons.plus}
          text={title.add}
          onPress={add}
          testID="addOwnLocationBigButton"
        />
      </View>
    );
  }
  return (
    <View>
      <GroupHeading text={header}>
        <IconButton
          size="small"
          icon={Icons.plus}
          accessibilityLabel={title.add}
          onPress={add}
          testID="addOwnLocationButton"
        />
      </GroupHeading>
      <TileGrid pois={ownPois} onPress={setSelected} onLongPress={removeTile} />
    </View>
  );
}
