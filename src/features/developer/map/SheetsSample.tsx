import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoSizeBottomSheet } from '@/design-system/bottom-sheet/AutoSizeBottomSheet';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import type { BottomSheetHandle } from '@/design-system/bottom-sheet/SheetFrame';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Text } from '@/design-system/typography/Text';

export function SheetsSample() {
  const list = useRef<BottomSheetHandle>(null);
  const short = useRef<BottomSheetHandle>(null);
  const [closings, setClosings] = useState(0);
  return (
    <>
      <View style={styles.content}>
        <TextButton variant="primary" text="Open the list" onPress={() => list.current?.snapTo(1)} />
        <TextButton variant="secondary" text="Open the short sheet" onPress={() => short.current?.snapTo(0)} />
        <Text>{`Closed ${closings} times`}</Text>
      </View>
      <BottomSheet
        ref={list}
        index={-1}
        enablePanDownToClose
        onClose={() => setClosings((count) => count + 1)}
        testID="list-sheet"
      >
        <View style={styles.content}>
          {Array.from({ length: 40 }, (_, i) => (
            <Text key={i}>{`Row ${i + 1}`}</Text>
          ))}
        </View>
      </BottomSheet>
      <AutoSizeBottomSheet ref={short} index={-1} enablePanDownToClose testID="short-sheet">
        <View style={styles.content}>
          <Text variant="heading4">Short</Text>
          <Text>As high as what it holds.</Text>
          <TextButton variant="primary" text="Close" onPress={() => short.current?.close()} />
        </View>
      </AutoSizeBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
});
