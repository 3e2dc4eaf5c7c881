import { Modal, type ModalProps } from 'react-native';

/** The system's own modal, which knows a sheet that leaves a strip of the page below it in sight. */
export function ModalScreen(props: ModalProps) {
  return <Modal allowSwipeDismissal={Boolean(props.onRequestClose)} {...props} />;
}
