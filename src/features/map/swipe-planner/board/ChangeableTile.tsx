/*
 * Wraps a board tile in a press that opens the way to change it. The board for editing uses it for
 * pictures and favourites, the one for swiping only for favourites that are still empty.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Pressable } from '@/design-system/pressable/Pressable';
import { BoardTile } from './BoardTile';
import type { TileBox } from './boardLayout';
import { favoriteTileIds } from './tileIds';
import { useBoardPlaces } from './useBoardPlaces';

/** A picture or favourite tile that is pressed to give it another place. */
export function ChangeableTile({ id, box, editMode }: TileBox & { editMode?: boolean }) {
  const navigator = useAppNavigator();
  const { favoriteOf } = useBoardPlaces();

  // A filled favourite is looked for first: its id is a favourite's too, so the second test would
  // add a place where one should be edited.
  function change() {
    const favorite = favoriteOf(id);
    if (favorite) navigator.showEditFavoriteLocation(favorite);
    else if (favoriteTileIds.includes(id)) void addFavorite();
    else navigator.showSwipePlannerLocationPickerModal(id);
  }

  // A rejected pick counts as no choice, and nothing opens after it.
  async function addFavorite() {
    const place = await navigator.locationPicker.pickLocation({ includeFavorites: true }).catch(() => undefined);
    if (place) navigator.showAddFavoriteLocation(place.toJourneyAdviceLocation());
  }

  return (
    <Pressable onPress={change} style={{ position: 'absolute', ...box }} testID={`changeable-tile-${id}`}>
      <BoardTile id={id} editMode={editMode} />
    </Pressable>
  );
}
