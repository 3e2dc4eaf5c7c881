/** The system's own modal, which knows a sheet that leaves a strip of the page below it in sight. */
export { Modal as ModalScreen } from 'react-native';
