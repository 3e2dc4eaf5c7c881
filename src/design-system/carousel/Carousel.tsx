import { type ReactElement, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type CarouselItemAnimation,
  type CarouselLayout,
  type CarouselPanGesture,
  Carousel as Pages,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { clippedView } from '@/platform/clipped-view/clippedView';

export interface CarouselProps<Item> {
  ref?: Ref<CarouselRef>;
  data: Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  keyExtractor?: (item: Item) => string;
  width: number;
  height: number;
  defaultIndex?: number;
  /** Told when a page has come to rest. */
  onSnapToItem?: (index: number) => void;
  /** How the pages beside lie, unless each goes its own way by `itemAnimation`. */
  layout?: CarouselLayout;
  itemAnimation?: CarouselItemAnimation;
  testID?: string;
}

export interface CarouselRef {
  next(): void;
  prev(): void;
  scrollTo(index: number): void;
}

/** How far a finger goes before it is clear which way it swipes. */
export const swipeSlop = 10;
/** In points a second; a slower swipe turns the page when it passes the half. */
const flickSpeed = 300;

/** The package's own swipe is on until its second drawing, whatever `scrollEnabled` says. */
const keepOut = (ownSwipe: CarouselPanGesture) => {
  ownSwipe.minPointers(99).config.touchAction = 'pan-y';
};

/** Pages that turn one at a time by a sideways swipe. Drags up and down are left to the sheet or list around them. */
export function Carousel<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  width,
  height,
  defaultIndex = 0,
  onSnapToItem,
  layout,
  itemAnimation,
  testID,
}: CarouselProps<Item>) {
  const lastPage = data.length - 1;
  const offset = useSharedValue(-defaultIndex * width);
  const offsetBefore = useSharedValue(0);
  const pageBefore = useSharedValue(defaultIndex);
  /** Where the pages are on their way to. */
  const nextPage = useSharedValue<number | null>(null);

  const currentPage = () => {
    'worklet';
    return nextPage.get() ?? Math.round(-offset.get() / width);
  };

  const turnTo = (wantedPage: number) => {
    'worklet';
    const page = Math.min(lastPage, Math.max(0, wantedPage));
    nextPage.set(page);
    const turn = withTiming(-page * width, { duration: 250 }, (hasArrived) => {
      if (!hasArrived) return;
      nextPage.set(null);
      if (onSnapToItem) scheduleOnRN(onSnapToItem, page);
    });
    offset.set(turn);
  };

  useImperativeHandle(ref, () => ({
    next: () => turnTo(currentPage() + 1),
    prev: () => turnTo(currentPage() - 1),
    scrollTo: turnTo,
  }));

  // In place of the package's own swipe, which takes a page back that was dragged over the half and held there.
  const swipe = Gesture.Pan()
    .activeOffsetX([-swipeSlop, swipeSlop])
    .failOffsetY([-swipeSlop, swipeSlop])
    .onStart(() => {
      offsetBefore.set(offset.get());
      pageBefore.set(currentPage());
    })
    .onUpdate(({ translationX }) => {
      const wanted = offsetBefore.get() + translationX;
      const possible = Math.min(0, Math.max(-lastPage * width, wanted));
      offset.set(possible + (wanted - possible) / 3);
    })
    .onEnd(({ translationX, velocityX }) => {
      const direction = Math.sign(translationX);
      const isFlick = Math.abs(velocityX) > flickSpeed;
      const turnsPage = isFlick ? Math.sign(velocityX) === direction : Math.abs(translationX) > width / 2;
      turnTo(pageBefore.get() - (turnsPage ? direction : 0));
    });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View testID={testID}>
        <Pages
          {...(itemAnimation ? { itemAnimation } : { layout })}
          data={data}
          renderItem={({ item, index }) => (
            // The tab key also reaches what is on the pages beside; they come into sight with it.
            <View style={styles.page} onFocus={() => index !== currentPage() && turnTo(index)}>
              {renderItem(item, index)}
            </View>
          )}
          keyExtractor={keyExtractor}
          defaultIndex={defaultIndex}
          loop={false}
          scrollEnabled={false}
          onConfigurePanGesture={keepOut}
          scrollOffsetValue={offset}
          style={[clippedView, { width, height }]}
          contentContainerStyle={clippedView}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
