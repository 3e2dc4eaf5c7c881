import type BottomSheet from '@gorhom/bottom-sheet';
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel, swipeSlop } from '@/design-system/carousel/Carousel';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { SampleItem, sampleItems } from './sampleList';
import { TrialSheet } from './TrialSheet';

const pages = sampleItems.slice(0, 5);

export function CarouselSheet({ ref }: { ref: Ref<BottomSheet> }) {
  const { width } = useWindowDimensions();
  return (
    <TrialSheet ref={ref} index={-1} activeOffsetY={[-swipeSlop, swipeSlop]} failOffsetX={[-swipeSlop, swipeSlop]}>
      <BottomSheetView>
        <Carousel
          data={pages}
          renderItem={(item) => (
            <View style={styles.page}>
              <SampleItem text={item} />
            </View>
          )}
          width={width}
          height={450}
          testID="carousel"
        />
      </BottomSheetView>
    </TrialSheet>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    margin: styleConsts.spacing16,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.clearBlue,
  },
});
