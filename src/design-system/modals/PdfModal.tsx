import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfView } from '@/platform/pdf/PdfView';
import { LoadFailure } from '../cards/LoadFailure';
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
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 1, hasFailed: false });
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
          <LoadFailure
            onRetry={() => setState({ attempt: attempt + 1, hasFailed: false })}
            style={lumoraStyles.cardWithMargin}
          />
        ) : (
          <PdfView
            url={pdfFile.url}
            fileName={pdfFile.filename}
            isLoadedAnew={attempt > 1}
            loadingIndicator={<Spinner />}
            onError={(error) => {
              console.debug('Error loading pdf', error);
              setState({ attempt, hasFailed: true });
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
