/*
 * Shows the disclaimer for multi-ticketing as a sheet with a header above scrolling Markdown. It
 * holds no state of its own.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { ModalHeader } from '@/design-system/modals/ModalHeader';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';

/**
 * `visible` is always set, so the parent shows and hides the modal by rendering it or not.
 * `cancel` serves both the header and the system's own request to close, such as Android's back
 * button, and has to make the parent stop rendering it.
 */
export function MultiTicketingDisclaimerModal({ cancel }: { cancel: () => void }) {
  const { header, markdown } = i18n.components.multiTicketing.disclaimer;
  return (
    <NativeModal
      visible
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={cancel}
      accessibilityLabel={header}
    >
      <ModalHeader title={header} cancel={cancel} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="disclaimer">
        <PreRedesignMarkdown value={markdown} />
      </ScrollView>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { padding: styleConsts.spacing12, paddingBottom: styleConsts.spacing24 },
});
