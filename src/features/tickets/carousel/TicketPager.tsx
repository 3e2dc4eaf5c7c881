/*
 * Pages through tickets at the full width of the window. The caller owns the active index: the
 * carousel reports where it came to rest, the caller stores that, and it returns here to set the
 * position, the buttons and which page is hidden from screen readers. The previous and next
 * buttons never set the index; they move the carousel through its ref, so a press and a swipe take
 * the same path. NFC suppression is tied to this component as well.
 */
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/design-system/buttons/IconButton';
import { TextButton, type TextButtonProps } from '@/design-system/buttons/TextButton';
import { Carousel, type CarouselProps, type CarouselRef } from '@/design-system/carousel/Carousel';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Announcement } from '@/design-system/typography/Announcement';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { useNFCSuppression } from './useNFCSuppression';

/**
 * The picked props go through to the carousel untouched. renderItem isn't among them, because it
 * is wrapped here in a page that needs the index.
 */
interface Props<Item> extends Pick<CarouselProps<Item>, 'data' | 'keyExtractor' | 'layout' | 'itemAnimation'> {
  renderItem: (item: Item) => ReactElement;
  activeIndex: number;
  setActiveIndex: (index: number) => void;
  onCancel: () => void;
}

/** Tickets side by side, with their position and the buttons to page and to close. */
export function TicketPager<Item>({ renderItem, activeIndex, setActiveIndex, onCancel, ...pages }: Props<Item>) {
  useNFCSuppression();
  const carousel = useRef<CarouselRef>(null);
  // Kept from the first render, because activeIndex changes with every swipe while the carousel's
  // default should remain the page on which it was opened.
  const [firstIndex] = useState(activeIndex);
  // Zero stands for not measured yet. The carousel wants its height as a number, so it is mounted
  // only after the first layout has given one.
  const [height, setHeight] = useState(0);
  const { of, previous, next } = i18n.shop.ticketCarousel;
  const { length } = pages.data;
  // The list may become shorter while it is shown. With activeIndex 3 and two tickets left, the
  // minimum gives 2 of 2 instead of 4 of 2; an empty list gives 0 of 0. The next button allows for
  // the same case by comparing with >=.
  const position = `${Math.min(activeIndex + 1, length)}${of}${length}`;

  // A browser gives a modal's first control the focus. That may be on the next ticket, which would then come into view.
  return (
    <View style={styles.pager} tabIndex={-1}>
      <View style={styles.room} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <Carousel
            {...pages}
            ref={carousel}
            renderItem={(item, index) => (
              <View style={styles.page} aria-hidden={index !== activeIndex}>
                {renderItem(item)}
              </View>
            )}
            width={deviceDimensions().windowWidth}
            height={height}
            defaultIndex={firstIndex}
            onSnapToItem={setActiveIndex}
            testID="TicketCarousel"
          />
        )}
      </View>
      <View style={styles.pill}>
        <Announcement role="status" variant="paragraphBold" color={Colors.white}>
          {position}
        </Announcement>
      </View>
      <View style={styles.buttons}>
        <PageButton
          text={`< ${previous}`}
          accessibilityLabel={previous}
          disabled={activeIndex === 0}
          onPress={() => carousel.current?.prev()}
          testID="button_prev"
        />
        <IconButton
          variant="outline"
          size="small"
          icon={Icons.cross}
          accessibilityLabel={i18n.general.close}
          onPress={onCancel}
          testID="button_close"
        />
        <PageButton
          text={`${next} >`}
          accessibilityLabel={next}
          disabled={activeIndex >= length - 1}
          onPress={() => carousel.current?.next()}
          testID="button_next"
        />
      </View>
    </View>
  );
}

/**
 * The look comes after the spread and so can't be changed by a caller. The visible text carries an
 * arrow sign, which is why each button also passes a plain accessibilityLabel.
 */
function PageButton(props: Omit<TextButtonProps, 'variant'>) {
  return (
    <TextButton
      {...props}
      variant="outline"
      size="small"
      numberOfLines={1}
      maxFontSizeMultiplier={1.6}
      style={styles.pageButton}
    />
  );
}

/**
 * The room takes the height that the pill and the buttons leave, and that is what onLayout
 * measures; its overflow is hidden so that pages don't show outside it. Both page buttons have
 * flex 1, so they share the width equally and the close button stays in the middle, however long
 * the translated words are.
 */
const styles = StyleSheet.create({
  pager: { flex: 1, alignItems: 'center', paddingBottom: styleConsts.spacing24 },
  room: { flex: 1, alignSelf: 'stretch', overflow: 'hidden' },
  page: { flex: 1 },
  pill: {
    marginVertical: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.squidInk,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, width: '92%' },
  pageButton: { flex: 1, paddingHorizontal: 0 },
});
