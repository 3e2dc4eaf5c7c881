/*
 * Puts its children in a native page sheet under a modal header. It keeps no state: visible is
 * always on, so the parent opens the sheet by rendering it and closes it by rendering it no more.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { ModalHeader, type ModalHeaderProps } from '@/design-system/modals/ModalHeader';
import { NativeModal } from '@/design-system/modals/NativeModal';

interface Props extends Pick<ModalHeaderProps, 'title' | 'goBack' | 'cancel'> {
  /** The system's own way out, such as Android's back button. */
  onClose(): void;
  testID?: string;
}

/** A sheet that slides in over the screen. */
export function PageSheet({ onClose, testID, children, ...header }: PropsWithChildren<Props>) {
  // The title, goBack and cancel go on to ModalHeader as the rest props; onClose answers only the
  // system's request.
  return (
    <NativeModal
      visible
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={onClose}
      accessibilityLabel={header.title}
      testID={testID}
    >
      <ModalHeader {...header} />
      <View style={styles.content}>{children}</View>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: Colors.clearBlue },
});
