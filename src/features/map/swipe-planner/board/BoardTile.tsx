/*
 * Picks the view that belongs to a board id: a location button, a picture or a favourite.
 */
import { getImageUrl, getName } from '../../public/pois/TouchSwipePoi';
import { MyLocationButton, OtherLocationButton } from '../tiles/locationButtons';
import { SwipeFavorite } from '../tiles/SwipeFavorite';
import { SwipeTile } from '../tiles/SwipeTile';
import { myLocationTileId, otherLocationTileId } from './tileIds';
import { useBoardPlaces } from './useBoardPlaces';

interface Props {
  id: number;
  active?: boolean;
  editMode?: boolean;
}

/**
 * Pictures in these slots ask for an image of 400, the others for one of 300.
 */
const largeSlots = [0, 3];

/** What the board shows under an id. */
export function BoardTile({ id, active = false, editMode }: Props) {
  const { pois, nameOf } = useBoardPlaces();
  // The id of a picture is its place in the list, counted from 0. For other ids this is undefined,
  // so the two location buttons must be ruled out before the rest is drawn as a favourite.
  const poi = pois[id];

  if (id === myLocationTileId) return <MyLocationButton active={active} />;
  if (id === otherLocationTileId) return <OtherLocationButton active={active} />;
  if (!poi) return <SwipeFavorite name={nameOf(id)} active={active} editModeEnabled={editMode} />;
  const image = getImageUrl(poi, largeSlots.includes(id) ? 400 : 300);
  return <SwipeTile name={getName(poi)} image={image} active={active} editMode={editMode} />;
}
