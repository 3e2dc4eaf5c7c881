/*
 * Shows the date and amount of an invoice, with a button for its document or a text when it has
 * none. The card keeps no state: the parent tells which document is being fetched and whether this
 * one failed, and hears of a press through onShow.
 */
import { View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { MijnVelunoInvoice } from '../public/records/invoice';
import { accountStyles } from '../views/accountStyles';
import { formatEuros, formatShortDate } from '../views/accountTexts';
import { ErrorText } from '../views/ErrorText';
import { Fact } from '../views/Fact';

interface Props {
  invoice: MijnVelunoInvoice;
  /** The document that is being fetched, of this invoice or another. */
  fetchedId: string | undefined;
  /**
   * Concerns this invoice alone, unlike fetchedId.
   */
  hasFailed: boolean;
  onShow: (documentId: string, title: string) => void;
}

const monthOfYear = { month: 'long', year: 'numeric' } as const;

export function InvoiceCard({ invoice, fetchedId, hasFailed, onShow }: Props) {
  // An undefined or empty document id gives the text instead of the button. During a fetch the
  // buttons of all invoices are disabled, but one spins: with fetchedId 'A', the card of 'A' shows
  // loading and the card of 'B' is merely disabled.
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
          onPress={() => onShow(documentId, `${texts.invoice} ${toLocalString(invoiceDate, monthOfYear)}`)}
          testID={`download_${documentId}`}
        />
      ) : (
        <Text variant="paragraphBold">{texts.notInvoiced}</Text>
      )}
      {hasFailed && <ErrorText>{texts.download.failed}</ErrorText>}
    </Card>
  );
}
