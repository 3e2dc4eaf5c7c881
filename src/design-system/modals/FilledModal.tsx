import { StyleSheet } from 'react-native';
import { Modal, type ModalProps } from './Modal';

/** A modal over a backdrop whose content fills it. */
export function FilledModal(props: Omit<ModalProps, 'contentContainerStyle'>) {
  return <Modal {...props} contentContainerStyle={styles.filled} />;
}

const styles = StyleSheet.create({
  filled: { flex: 1 },
});
