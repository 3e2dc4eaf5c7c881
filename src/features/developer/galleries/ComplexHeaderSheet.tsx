import type BottomSheet from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Colors } from '@/design-system/colors/Colors';
import { boxShadow } from '@/design-system/style/boxShadow';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { SampleList } from './sampleList';
import { sheetSnapPoints } from './sheetSnapPoints';
import { TrialSheet } from './TrialSheet';

const fullHeight = sheetSnapPoints.length - 1;
const reportClosed = (isClosed: boolean) => console.log('qqq complex closed', isClosed);

/** Has neither handle nor background: its header floats over what lies beneath. */
export function ComplexHeaderSheet({ ref }: { ref: Ref<BottomSheet> }) {
  const position = useSharedValue(-1);
  const corners = useAnimatedStyle(() => {
    const radius = position.value >= fullHeight ? 0 : 10;
    return { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  });
  useAnimatedReaction(
    () => position.value <= -1,
    (isClosed, wasClosed) => {
      if (wasClosed !== null && isClosed !== wasClosed) scheduleOnRN(reportClosed, isClosed);
    },
  );

  return (
    <TrialSheet
      ref={ref}
      index={-1}
      enablePanDownToClose
      animatedIndex={position}
      handleComponent={null}
      backgroundComponent={null}
    >
      <Animated.View style={[styles.header, corners]}>
        <Text variant="heading4">Journey details</Text>
      </Animated.View>
      <Animated.View style={styles.content}>
        <SampleList
          header={
            <Text variant="heading5" style={styles.subHeader}>
              additional information
            </Text>
          }
        />
      </Animated.View>
    </TrialSheet>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, padding: styleConsts.spacing16, backgroundColor: Colors.white, ...boxShadow(10) },
  content: { flex: 1, backgroundColor: Colors.white },
  subHeader: { padding: styleConsts.spacing16 },
});
