import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type CarouselItemAnimation,
  type CarouselLayout,
  Carousel as Pages,
  type CarouselRef as PagesRef,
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
  const pages = useRef<PagesRef>(null);
  const offset = useSharedValue(-defaultIndex * width);
  const offsetBefore = useSharedValue(0);
  const lastPage = data.length - 1;

  const scrollTo = (index: number) => pages.current?.scrollTo({ index });
  useImperativeHandle(ref, () => ({
    next: () => pages.current?.next(),
    prev: () => pages.current?.prev(),
    scrollTo,
  }));

  // The package's own swipe takes a page back that was dragged over the half and held there.
  const swipe = Gesture.Pan()
    .activeOffsetX([-swipeSlop, swipeSlop])
    .failOffsetY([-swipeSlop, swipeSlop])
    .onStart(() => {
      offsetBefore.value = offset.value;
    })
    .onUpdate(({ translationX }) => {
      const wanted = offsetBefore.value + translationX;
      const possible = Math.min(0, Math.max(-lastPage * width, wanted));
      offset.value = possible + (wanted - possible) / 3;
    })
    .onEnd(({ velocityX }) => {
      const pageBefore = Math.round(-offsetBefore.value / width);
      const nearestPage = Math.round(-offset.value / width);
      const wanted = Math.abs(velocityX) > flickSpeed ? pageBefore - Math.sign(velocityX) : nearestPage;
      const page = Math.min(lastPage, Math.max(0, wanted));
      offset.value = withTiming(-page * width, { duration: 250 }, (hasArrived) => {
        if (hasArrived && onSnapToItem) scheduleOnRN(onSnapToItem, page);
      });
    });

  return (
    <GestureDetector gesture={swipe}>
      <View testID={testID}>
        <Pages
          {...(itemAnimation ? { itemAnimation } : { layout })}
          ref={pages}
          data={data}
          renderItem={({ item, index }) => (
            // The tab key also reaches what is on the pages beside; they come into sight with it.
            <View style={styles.page} onFocus={() => scrollTo(index)}>
              {renderItem(item, index)}
            </View>
          )}
          keyExtractor={keyExtractor}
          defaultIndex={defaultIndex}
          loop={false}
          scrollEnabled={false}
          scrollOffsetValue={offset}
          onSnapToItem={onSnapToItem}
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
