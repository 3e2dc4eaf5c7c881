import { type ModalProps, StyleSheet } from 'react-native';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { ModalScreen } from '@/platform/modal-screen/ModalScreen';

/** The system's own modal, such as a page sheet that slides in. */
export function NativeModal({ children, ...rest }: ModalProps) {
  return (
    <ModalScreen {...rest}>
      <GestureRoot style={styles.filled}>{children}</GestureRoot>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  filled: { flex: 1 },
});
