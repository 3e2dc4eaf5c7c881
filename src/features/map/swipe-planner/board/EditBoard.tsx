/*
 * Draws the board for editing, where pictures and favourites can be pressed and the two location
 * buttons just hold their places.
 */
import { View } from 'react-native';
import { BoardTile } from './BoardTile';
import type { TileBox } from './boardLayout';
import { ChangeableTile } from './ChangeableTile';
import { favoriteTileIds, myLocationTileId, otherLocationTileId } from './tileIds';
import { useBoardPlaces } from './useBoardPlaces';

/** The board as its tiles are changed. */
export function EditBoard({ tiles }: { tiles: TileBox[] }) {
  const { pois } = useBoardPlaces();
  return tiles.map(({ id, box }) => {
    // Picture ids count from 0, so with four pictures the ids 0 to 3 pass the first test.
    if (id < pois.length || favoriteTileIds.includes(id)) return <ChangeableTile key={id} id={id} box={box} editMode />;
    // What is left here is a picture slot without a picture, which isn't drawn.
    if (id !== myLocationTileId && id !== otherLocationTileId) return null;
    return (
      <View key={id} style={{ position: 'absolute', ...box }}>
        <BoardTile id={id} />
      </View>
    );
  });
}
