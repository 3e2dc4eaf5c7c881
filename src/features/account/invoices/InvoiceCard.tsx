import { View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { i18n } from '@/localisation/v1/i18n';
import type { MijnVelunoInvoice } from '../public/records/invoice';
import { accountStyles } from '../views/accountStyles';
import { formatEuros, formatShortDate } from '../views/accountTexts';
import { Fact } from '../views/Fact';

interface Props {
  invoice: MijnVelunoInvoice;
  /** The document that is being fetched, of this invoice or another. */
  fetchedId: string | undefined;
  onShow: (documentId: string) => void;
}

export function InvoiceCard({ invoice, fetchedId, onShow }: Props) {
  const { invoiceDate, collectionAmount, invoicePDFDocId: documentId } = invoice;
  const texts = i18n.screens.mijnVeluno.invoices;

  return (
    <Card style={accountStyles.card}>
      <View style={accountStyles.columns}>
        <Fact label={texts.invoiceDate} value={formatShortDate(invoiceDate)} />
        <Fact label={texts.invoiceAmount} value={formatEuros(collectionAmount)} />
      </View>
      {documentId ? (
        <TextButton
          variant="primary"
          text={texts.download.invoice}
          accessibilityLabel={`${texts.download.invoice} ${formatShortDate(invoiceDate)}`}
          disabled={fetchedId !== undefined}
          isLoading={fetchedId === documentId}
          onPress={() => onShow(documentId)}
          testID={`download_${documentId}`}
        />
      ) : (
        <TextButton variant="primary" text={texts.notInvoiced} disabled testID={`noinvoice_${invoiceDate.toISO()}`} />
      )}
    </Card>
  );
}
