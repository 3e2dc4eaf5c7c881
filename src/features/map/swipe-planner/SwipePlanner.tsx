/*
 * Puts the swipe planner together from the board, the footer, a message for when there are no
 * pictures and the demo. The measured size of the view is turned into tile boxes, which go to the
 * board for editing or to the one for swiping. The pictures come from the store, and a refresh of
 * the catalogue goes back into it. The places of a finished swipe are passed to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { QueryView } from '@/design-system/query-view/QueryView';
import { useKeptContent } from '@/design-system/query-view/useKeptContent';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { touchSwipeStore } from '../public/swipe-planner/touchSwipeStore';
import type { BoardSize } from './board/boardLayout';
import { footerHeight, layOutBoard } from './board/boardLayout';
import { EditBoard } from './board/EditBoard';
import { SwipeBoard } from './board/SwipeBoard';
import type { SwipedLocations } from './board/useBoardPlaces';
import { SwipePlannerDemo } from './demo/SwipePlannerDemo';

/** Plans a journey with one swipe, from the tile of one place to that of another. */
export function SwipePlanner({ onSelectLocations }: { onSelectLocations(locations: SwipedLocations): void }) {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(touchSwipeStore);
  const hadSwipeDemo = useAppSelector(selectors.hadSwipeDemo);
  // The stored flag is read only for the first draw; from then on this state alone decides whether
  // the demo shows.
  const [showsDemo, setShowsDemo] = useState(!hadSwipeDemo);
  const [isEditing, setIsEditing] = useState(false);
  // Unknown until the first layout, and until then there are no tiles and no demo.
  const [size, setSize] = useState<BoardSize>();
  const pictures = useAppSelector(selectors.selectedPOIs);
  // The promise of a dispatched thunk resolves even when the thunk was rejected. With unwrap a
  // failed refresh throws, so that it can be told from a successful one.
  const pictureTiles = useKeptContent(['swipePlannerTiles'], pictures, () => dispatch(actions.updatePois()).unwrap());

  // A swipe sets the stored flag, so later openings start without the demo. Cancelling the demo
  // only hides it for now and leaves the flag alone.
  function select(locations: SwipedLocations) {
    dispatch(actions.setHadSwipeDemo());
    setShowsDemo(false);
    onSelectLocations(locations);
  }

  const tiles = size ? layOutBoard(size) : [];
  // QueryView is here for its waiting and failure states, so its content draws nothing. It shows
  // only while there are no pictures, which means that a failed refresh doesn't disturb a board
  // that has tiles. The demo waits for both the size and the pictures.
  return (
    <View
      // A browser gives a covered screen no size.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setSize(layout)}
      style={styles.board}
      testID="SwipePlanner"
    >
      {isEditing ? <EditBoard tiles={tiles} /> : <SwipeBoard tiles={tiles} onSelectLocations={select} />}
      {pictures.length === 0 && (
        <View style={styles.message}>
          <QueryView query={pictureTiles}>{() => null}</QueryView>
        </View>
      )}
      <Footer isEditing={isEditing} onToggle={() => setIsEditing(!isEditing)} />
      {showsDemo && size && pictures.length > 0 && (
        <SwipePlannerDemo boardSize={size} onCancel={() => setShowsDemo(false)} />
      )}
    </View>
  );
}

/**
 * The parent holds isEditing because it also picks the board; the footer only asks for the switch
 * and names it after what a press will do.
 */
function Footer({ isEditing, onToggle }: { isEditing: boolean; onToggle(): void }) {
  const navigator = useAppNavigator();
  const { link, title, content } = i18n.map.swipePlanner.howItWorks;
  return (
    <View style={styles.footer}>
      <Pressable onPress={onToggle} hitSlop={10}>
        <Text variant="link" maxFontSizeMultiplier={1.4}>
          {isEditing ? i18n.general.done : i18n.general.edit}
        </Text>
      </Pressable>
      <InfoLink text={link} onPress={() => navigator.showInfo(title, content)} style={flexStyles.shrink1} />
    </View>
  );
}

/**
 * The tiles are placed absolutely, so flex-end is what brings the footer to the bottom. Its height
 * comes from the layout module and should be changed there, not here.
 */
const styles = StyleSheet.create({
  board: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.white },
  /** In the place of the pictures. */
  message: { position: 'absolute', top: 0, left: 0, right: 0, padding: styleConsts.spacing16 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: styleConsts.spacing16,
    height: footerHeight,
    paddingHorizontal: styleConsts.spacing16,
    backgroundColor: Colors.clearBlue,
  },
});
