import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Button, ScrollView, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { CarouselSheet } from './CarouselSheet';
import { ComplexHeaderSheet } from './ComplexHeaderSheet';
import { ModalWithSheet } from './ModalWithSheet';
import { SampleList } from './sampleList';
import { halfHeight } from './sheetSnapPoints';
import { TrialSheet } from './TrialSheet';

/** Tries the sheet package itself; the app's screens use the design system's sheets. */
export function BottomSheetTestScreen() {
  const scrolling = useRef<BottomSheet>(null);
  const carousel = useRef<BottomSheet>(null);
  const header = useRef<BottomSheet>(null);
  const complexHeader = useRef<BottomSheet>(null);
  const [isModalVisible, setIsModalVisible] = useState(false);

  const show = (wanted?: typeof scrolling) => {
    for (const sheet of [scrolling, carousel, header, complexHeader]) {
      if (sheet !== wanted) sheet.current?.close();
    }
    setIsModalVisible(false);
    wanted?.current?.snapToIndex(halfHeight);
  };

  const showModal = () => {
    show();
    setIsModalVisible(true);
  };

  const buttons: [title: string, onPress: () => void][] = [
    ['Show scrolling bottom sheet', () => show(scrolling)],
    ['Show carousel bottom sheet', () => show(carousel)],
    ['Show header bottom sheet', () => show(header)],
    ['Show complex header bottom sheet', () => show(complexHeader)],
    ['Show modal with bottom sheet', showModal],
    ['Close', () => show()],
  ];

  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.buttons}>
        {buttons.map(([title, onPress]) => (
          <Button key={title} title={title} onPress={onPress} color={Colors.brandBlue} />
        ))}
      </ScrollView>
      <TrialSheet ref={scrolling} index={-1}>
        <SampleList />
      </TrialSheet>
      <CarouselSheet ref={carousel} />
      <TrialSheet ref={header} index={-1}>
        <Text variant="heading4" align="center" style={styles.header}>
          Simple header
        </Text>
        <SampleList />
      </TrialSheet>
      <ComplexHeaderSheet ref={complexHeader} />
      <ModalWithSheet isVisible={isModalVisible} onClose={() => setIsModalVisible(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: styleConsts.spacing12, padding: styleConsts.spacing16 },
  header: { padding: styleConsts.spacing16 },
});
