import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

export const sampleItems = Array.from({ length: 50 }, (_, index) => `index-${index}`);

export function SampleItem({ text }: { text: string }) {
  return (
    <PressableWithOnPressedStyle
      onPress={() => console.log('item click', text)}
      onPressedColor={Colors.heavenBlue}
      style={styles.item}
    >
      <Text>{text}</Text>
    </PressableWithOnPressedStyle>
  );
}

/** Scrolls within a sheet. */
export function SampleList({ header }: { header?: ReactElement }) {
  return (
    <BottomSheetFlatList
      data={sampleItems}
      keyExtractor={(text: string) => text}
      renderItem={({ item }: { item: string }) => <SampleItem text={item} />}
      ListHeaderComponent={header}
    />
  );
}

const styles = StyleSheet.create({
  item: { justifyContent: 'center', minHeight: 48, paddingHorizontal: styleConsts.spacing16 },
});
