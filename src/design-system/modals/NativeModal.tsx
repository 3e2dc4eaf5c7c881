import { type ModalProps, StyleSheet, View } from 'react-native';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { FocusReturn } from '@/platform/keyboard-focus/FocusReturn';
import { ModalScreen } from '@/platform/modal-screen/ModalScreen';
import { useBackCloses } from '@/platform/modal-screen/useBackCloses';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { FullWindow } from '../screens/FullWindow';
import { useSystemBars } from '../screens/useSystemBars';
import { useCloseWhenLeft } from './useCloseWhenLeft';

interface Props extends ModalProps {
  /** The name under which a screen reader announces it. */
  accessibilityLabel: string;
}

/** The system's own modal, such as a page sheet that slides in. */
export function NativeModal({ accessibilityLabel, children, ...rest }: Props) {
  const { statusBar } = useSystemBars();
  const { visible = true, onDismiss, onRequestClose } = rest;
  // In some modals the system's back button only goes back a page.
  useCloseWhenLeft(visible, (onDismiss ?? onRequestClose) as (() => void) | undefined);
  useBackCloses(visible, onRequestClose as (() => void) | undefined);
  // Android has no sheets: it fills the window with one, also under the status bar.
  const isSheetOnAndroid = rest.presentationStyle?.endsWith('Sheet') && operatingSystem() === 'android';
  return (
    <ModalScreen aria-label={accessibilityLabel} {...rest}>
      <GestureRoot style={styles.filled}>
        {isSheetOnAndroid && <View style={[styles.statusBar, { height: statusBar }]} />}
        <FullWindow>{children}</FullWindow>
        <FocusReturn />
      </GestureRoot>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  filled: { flex: 1 },
  statusBar: { backgroundColor: PreRedesignColors.brandBlue },
});
