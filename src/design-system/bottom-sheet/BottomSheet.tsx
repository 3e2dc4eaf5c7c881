import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { type BottomSheetProps, SheetFrame } from './SheetFrame';

/** A sheet of several heights whose content scrolls. */
export function BottomSheet({ renderHeader, children, ...rest }: BottomSheetProps) {
  return (
    <SheetFrame renderHeader={renderHeader} {...rest}>
      {renderHeader && <View style={styles.header}>{renderHeader()}</View>}
      <BottomSheetScrollView>
        <View onStartShouldSetResponder={() => true}>{children}</View>
      </BottomSheetScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', width: '100%' },
});
