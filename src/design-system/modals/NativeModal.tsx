import { type ModalProps, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ModalScreen } from '@/platform/modal-screen/ModalScreen';

/** The system's own modal, such as a page sheet that slides in. */
export function NativeModal({ children, ...rest }: ModalProps) {
  return (
    <ModalScreen {...rest}>
      <GestureHandlerRootView style={styles.filled}>{children}</GestureHandlerRootView>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  filled: { flex: 1 },
});
