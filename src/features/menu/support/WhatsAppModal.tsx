/*
 * Explains the WhatsApp feedback in a modal and offers a button that opens the given link. The
 * parent owns the visibility: this component keeps no state and just reports a press on the
 * backdrop.
 */
import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { openOrTell } from '../public/openOrTell';

interface WhatsAppModalProps {
  url: string;
  isVisible: boolean;
  /**
   * Called for a press on the backdrop. The button does not call it, so the modal stays until the
   * parent sets isVisible to false.
   */
  onClose: () => void;
}

export function WhatsAppModal({ url, isVisible, onClose }: WhatsAppModalProps) {
  // The title in here serves twice, as the visible heading and as the modal's accessibility label.
  // The error text goes along to openOrTell with the link.
  const texts = i18n.screens.customerSupport.feedback.whatsApp;
  return (
    <Modal
      testID="whatsApp-modal"
      accessibilityLabel={texts.explanationTitle}
      isVisible={isVisible}
      backdropColor={Colors.deepOcean}
      onBackdropPress={onClose}
    >
      <Card padding={styleConsts.spacing24} style={styles.card}>
        <Text variant="heading3" accessibilityRole="header" align="center">
          {texts.explanationTitle}
        </Text>
        <Text align="center">{texts.explanationBodyShort}</Text>
        <TextButton
          testID="whatsapp-feedback-button"
          variant="secondary"
          iconLeft={Icons.whatsApp}
          text={texts.explanationButton}
          onPress={() => openOrTell(url, texts.error)}
        />
      </Card>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing16 },
});
