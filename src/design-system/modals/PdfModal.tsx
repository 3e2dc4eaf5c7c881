import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/localisation/v1/i18n';
import { PdfView } from '@/platform/pdf/PdfView';
import { LumoraCard } from '../cards/LumoraCard';
import { Colors } from '../colors/Colors';
import { Spinner } from '../spinner/Spinner';
import { lumoraStyles } from '../style/placeStyles';
import { ModalHeader } from './ModalHeader';
import { NativeModal } from './NativeModal';
import type { PdfFile } from './PdfFile';

interface PdfModalProps {
  title: string;
  pdfFile: PdfFile;
  /** May run twice for one closing: once for the request and once when the sheet has gone. */
  onCancel: () => void;
}

export function PdfModal({ title, pdfFile, onCancel }: PdfModalProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <NativeModal
      visible
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={onCancel}
      onDismiss={onCancel}
      accessibilityLabel={title}
      testID="pdfModal"
    >
      <View style={styles.page}>
        <ModalHeader title={title} goBack={onCancel} />
        {hasFailed ? (
          <LumoraCard type="oeps" message={i18n.generic.error} style={lumoraStyles.cardWithMargin} />
        ) : (
          <PdfView
            url={pdfFile.url}
            fileName={pdfFile.filename}
            loadingIndicator={<Spinner />}
            onError={(error) => {
              console.debug('Error loading pdf', error);
              setHasFailed(true);
            }}
          />
        )}
      </View>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.clearBlue },
});
