/*
 * Lets the traveller join two places by a drag or by activating two tiles in turn. Tiles with a
 * name can be the ends of a swipe, and useSwipe reports a start and an end among them. Their
 * places are then looked up and passed to the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useIsMountedRef } from '@/design-system/hooks/useIsMountedRef';
import { i18n } from '@/localisation/v2/i18n';
import { AssistedButton } from '@/platform/assisted-button/AssistedButton';
import { BoardTile } from './BoardTile';
import type { TileBox } from './boardLayout';
import { ChangeableTile } from './ChangeableTile';
import { SwipeLine } from './SwipeLine';
import { favoriteTileIds } from './tileIds';
import type { SwipedLocations } from './useBoardPlaces';
import { useBoardPlaces } from './useBoardPlaces';
import { useSwipe } from './useSwipe';

interface Props {
  tiles: TileBox[];
  onSelectLocations(locations: SwipedLocations): void;
}

/** The board as it is swiped over. */
export function SwipeBoard({ tiles, onSelectLocations }: Props) {
  const navigation = useNavigation();
  const isMounted = useIsMountedRef();
  const { nameOf, locate } = useBoardPlaces();
  // Id by id, no name means that there is nothing to travel to. Such a tile is left out, unless it
  // is an empty favourite, which is drawn below to be filled.
  const dragEnds = tiles.filter(({ id }) => nameOf(id) !== undefined);
  const emptyFavorites = tiles.filter(({ id }) => favoriteTileIds.includes(id) && nameOf(id) === undefined);

  // Both checks are made after the await, so they tell how things stand by then. Focus is lost
  // when another screen covers the board; the mounted flag covers its removal, as when editing
  // starts. Without locations nothing happens.
  const { gesture, line, startTile, isActive, choose } = useSwipe(dragEnds, async (start, end) => {
    const locations = await locate(start, end);
    // A traveller who has gone elsewhere while the places were looked up isn't pulled back.
    if (locations && isMounted.current && navigation.isFocused()) onSelectLocations(locations);
  });

  // Until there is a start each tile offers itself as one; after that the start is named as chosen
  // and the others as destinations. Tile 0 can be the start, hence the comparison with undefined.
  function describe(id: number): string {
    const { from, to, chosen } = i18n.map.swipePlanner.spoken;
    const action = startTile === undefined ? from : id === startTile ? chosen : to;
    return `${action} ${nameOf(id)}`;
  }

  // Without collapsable={false} Android may flatten the view away, and the gesture would have
  // nothing to attach to. The empty favourites stand outside the detector, so a press on them
  // isn't part of a swipe.
  return (
    <>
      <GestureDetector gesture={gesture}>
        <View style={StyleSheet.absoluteFill} collapsable={false}>
          {dragEnds.map(({ id, box }) => (
            <AssistedButton
              key={id}
              accessibilityLabel={describe(id)}
              onActivate={() => choose(id)}
              style={{ position: 'absolute', ...box }}
              testID={`swipe-tile-${id}`}
            >
              <BoardTile id={id} active={isActive(id)} />
            </AssistedButton>
          ))}
        </View>
      </GestureDetector>
      {emptyFavorites.map((tile) => (
        <ChangeableTile key={tile.id} {...tile} />
      ))}
      <SwipeLine {...line} />
    </>
  );
}
