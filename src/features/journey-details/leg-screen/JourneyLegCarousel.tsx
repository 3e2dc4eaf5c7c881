import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { JourneyLeg } from '@/app/travel-information/journey';
import { Carousel, type CarouselRef } from '@/design-system/carousel/Carousel';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { Adjustable } from '@/platform/adjustable/Adjustable';
import { JourneyFinalLegCarouselItem, JourneyLegCarouselItem } from './JourneyLegCarouselItem';
import { sayLegCard } from './sayLegCard';

interface Props {
  legs: JourneyLeg[];
  selectedLegIndex: number;
  onSelect(index: number): void;
}

const lowestHeight = 156;
const withNeighboursInSight = { type: 'parallax', offset: 50, scale: 1, adjacentScale: 1 } as const;

/** All cards are as high as the highest. */
export function JourneyLegCarousel({ legs, selectedLegIndex, onSelect }: Props) {
  const { width } = useWindowDimensions();
  const [startIndex] = useState(selectedLegIndex);
  const [height, setHeight] = useState(lowestHeight);
  const carousel = useRef<CarouselRef>(null);
  const growTo = (cardHeight: number) => setHeight((highest) => Math.max(highest, cardHeight));

  return (
    <View style={styles.carousel}>
      {/* Lies behind the cards and speaks for the one in front, whose own texts are for the eye only. */}
      <Adjustable
        accessibilityLabel={i18n.planner.journeyLeg.position}
        value={{
          min: 1,
          max: legs.length,
          now: selectedLegIndex + 1,
          text: sayLegCard(legs[selectedLegIndex]!, selectedLegIndex === legs.length - 1),
        }}
        onStep={(direction) => (direction === 1 ? carousel.current?.next() : carousel.current?.prev())}
        style={StyleSheet.absoluteFill}
        testID="leg-stepper"
      />
      <Carousel
        ref={carousel}
        data={legs}
        renderItem={(leg, index) => (
          <View style={styles.card}>
            <View onLayout={({ nativeEvent }) => growTo(nativeEvent.layout.height)} style={styles.content}>
              {index === legs.length - 1 ? (
                <JourneyFinalLegCarouselItem leg={leg} />
              ) : (
                <JourneyLegCarouselItem leg={leg} index={index} />
              )}
            </View>
          </View>
        )}
        width={width}
        height={height}
        defaultIndex={startIndex}
        onSnapToItem={onSelect}
        layout={withNeighboursInSight}
        testID="leg-carousel"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { paddingTop: styleConsts.spacing12, paddingBottom: styleConsts.spacing16 },
  card: { flex: 1, marginHorizontal: 30, borderRadius: styleConsts.borderRadius12, backgroundColor: Colors.clearBlue },
  // Out of the flow, so that it is measured at its own height also where the card is still too low.
  content: { position: 'absolute', left: 0, right: 0, padding: styleConsts.spacing12 },
});
