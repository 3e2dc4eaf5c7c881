import type { CSSProperties } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';

addStyleSheet('@keyframes sheet-opens { from { translate: 0 100%; } }');

const sheetKinds = ['pageSheet', 'formSheet'];

/** react-native-web covers the whole window whatever the presentation; sheets are drawn here. */
export function ModalScreen({ presentationStyle, children, ...rest }: ModalProps) {
  if (!presentationStyle || !sheetKinds.includes(presentationStyle)) return <Modal {...rest}>{children}</Modal>;

  const { visible = true, onRequestClose } = rest;
  return (
    <Modal {...rest} transparent animationType="fade">
      {/* biome-ignore lint/a11y: a shortcut for the pointer; the sheet has its own way to close, and Escape */}
      <div style={styles.backdrop} onClick={onRequestClose as () => void} />
      <div style={{ ...styles.sheet, translate: visible ? '0 0' : '0 100%' }}>{children}</div>
    </Modal>
  );
}

const styles = {
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgb(23 43 77 / 0.48)' },
  sheet: {
    position: 'absolute',
    insetInline: 0,
    top: 'max(12px, env(safe-area-inset-top))',
    bottom: 0,
    display: 'flex',
    flexDirection: 'column',
    overflow: 'hidden',
    borderRadius: '12px 12px 0 0',
    backgroundColor: 'white',
    boxShadow: '0 0 32px rgb(23 43 77 / 0.24)',
    transition: 'translate 250ms ease-in',
    animation: 'sheet-opens 300ms cubic-bezier(0.2, 0.8, 0.2, 1)',
  },
} satisfies Record<string, CSSProperties>;
