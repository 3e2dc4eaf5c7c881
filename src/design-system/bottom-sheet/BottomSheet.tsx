import { StyleSheet, View } from 'react-native';
import { type BottomSheetProps, SheetFrame } from './SheetFrame';
import { SheetScrollView } from './SheetScrollView';

/** A sheet of several heights whose content scrolls. */
export function BottomSheet({ renderHeader, children, ...rest }: BottomSheetProps) {
  return (
    <SheetFrame renderHeader={renderHeader} {...rest}>
      {renderHeader && <View style={styles.header}>{renderHeader()}</View>}
      <SheetScrollView>
        <View onStartShouldSetResponder={() => true}>{children}</View>
      </SheetScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', width: '100%' },
});
