/*
 * Keeps a swipe in two forms: shared values that draw the line, and the React state `ends` that
 * marks the tiles. The pan writes the shared values itself and hands changes of tile over with
 * `scheduleOnRN`. Both the pan and `choose` close through `finish`, which resets the two forms
 * together.
 */
import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Point, TileBox } from './boardLayout';
import { getTileForPosition } from './boardLayout';

interface Ends {
  start?: number;
  end?: number;
}

const tapSlop: [number, number] = [-10, 10];

/**
 * A swipe from one tile to another. The line follows the finger on the animation thread; the views hear of it only
 * when it reaches another tile. It lasts until `onSwiped` has finished.
 */
export function useSwipe(tiles: TileBox[], onSwiped: (startTile: number, endTile: number) => Promise<void>) {
  const [ends, setEnds] = useState<Ends>({});
  const startPoint = useSharedValue<Point>({ x: 0, y: 0 });
  const endPoint = useSharedValue<Point>({ x: 0, y: 0 });
  const lineOpacity = useSharedValue(0);
  const tileUnderFinger = useSharedValue<number | undefined>(undefined);

  const finish = async ({ start, end }: Ends) => {
    // Equal or missing ends skip `onSwiped` but are cleared all the same, so choosing one tile
    // twice undoes the choice.
    if (start !== undefined && end !== undefined && start !== end) await onSwiped(start, end);
    lineOpacity.set(0);
    setEnds({});
  };

  const follow = ({ x, y }: Point) => {
    'worklet';
    const start = getTileForPosition(tiles, startPoint.get());
    // A swipe that began on an edge or the footer draws no line and marks no tile.
    if (start === undefined) return;
    const end = getTileForPosition(tiles, { x, y });
    endPoint.set({ x, y });
    // `tileUnderFinger` outlives a swipe. If the last one ended on tile 5 and the next is first
    // seen there, only the opacity of 0 shows that `ends` must be set anew.
    if (lineOpacity.get() === 0 || end !== tileUnderFinger.get()) scheduleOnRN(setEnds, { start, end });
    lineOpacity.set(1);
    tileUnderFinger.set(end);
  };

  const gesture = Gesture.Pan()
    .withTestId('swipe')
    .maxPointers(1)
    .activeOffsetX(tapSlop)
    .activeOffsetY(tapSlop)
    .onBegin(({ x, y }) => {
      'worklet';
      // Taken at touch-down, because the finger has already moved about 10 by the time the pan
      // activates.
      startPoint.set({ x, y });
    })
    .onStart(follow)
    .onUpdate(follow)
    .onEnd(({ x, y }, wasLetGo) => {
      'worklet';
      const start = getTileForPosition(tiles, startPoint.get());
      // A cancelled pan passes no end, so `finish` clears up without calling `onSwiped`.
      scheduleOnRN(finish, { start, end: wasLetGo ? getTileForPosition(tiles, { x, y }) : undefined });
    });

  return {
    gesture,
    line: { start: startPoint, end: endPoint, opacity: lineOpacity },
    startTile: ends.start,
    isActive: (id: number) => id === ends.start || id === ends.end,
    /** For whoever can't swipe: first the one end, then the other. */
    choose: (id: number) => (ends.start === undefined ? setEnds({ start: id }) : finish({ ...ends, end: id })),
  };
}
