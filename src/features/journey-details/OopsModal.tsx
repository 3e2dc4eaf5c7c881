/*
 * Shows a message on a card in a modal, with a button to close it. It keeps no state of its own:
 * it is visible as long as it is mounted, so the parent must stop rendering it when onClose is
 * called.
 */
import { type ColorValue, StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  message: string;
  secondaryMessage?: string;
  backdropColor?: ColorValue;
  /**
   * Called by the close button and by a press on the backdrop alike.
   */
  onClose(): void;
  testID: string;
  closeTestID: string;
}

/** Tells why something can't be done with this journey. */
export function OopsModal({ message, secondaryMessage, onClose, closeTestID, ...modal }: Props) {
  // The remaining props, testID and backdropColor, go to the modal; closeTestID is for the button.
  return (
    <Modal {...modal} isVisible onBackdropPress={onClose} accessibilityLabel={message}>
      <LumoraCard type="oeps" message={message} secondaryMessage={secondaryMessage}>
        <TextButton
          variant="secondary"
          text={i18n.general.close}
          onPress={onClose}
          style={styles.close}
          testID={closeTestID}
        />
      </LumoraCard>
    </Modal>
  );
}

const styles = StyleSheet.create({
  close: { marginTop: styleConsts.spacing16 },
});
