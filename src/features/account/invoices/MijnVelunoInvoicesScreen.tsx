/*
 * Lists the invoices under a heading for each card and opens the chosen document in a modal. All
 * invoice cards share one useInvoicePdf, so a fetch started on one is known to the others.
 */
import { View } from 'react-native';
import { PdfModal } from '@/design-system/modals/PdfModal';
import { QueryView } from '@/design-system/query-view/QueryView';
import { withData } from '@/design-system/query-view/withData';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import { accountStyles } from '../views/accountStyles';
import { describeCard } from '../views/accountTexts';
import { PageIntroduction } from '../views/PageIntroduction';
import { InvoiceCard } from './InvoiceCard';
import { useInvoicePdf } from './useInvoicePdf';

export function MijnVelunoInvoicesScreen() {
  // The data is a Map from card to invoices. It is spread into pairs for the list, so an empty one
  // becomes [] and can get the no-invoices message, while data that isn't there yet stays
  // undefined.
  const query = useAccountQuery(['invoices'], (service) => service.getInvoices());
  // Invoices without a document have an undefined id, and so has failedId when nothing failed.
  // Without the check for undefined further down, those invoices would all show a failure from the
  // start.
  const { pdfFile, fetchedId, failedId, show, close } = useInvoicePdf();
  const texts = i18n.screens.mijnVeluno.invoices;

  return (
    <ScrollViewScreen
      contentContainerStyle={query.data?.size ? accountStyles.headedPage : accountStyles.page}
      testID="MijnVelunoInvoicesScreen"
    >
      <QueryView query={withData(query, query.data && [...query.data])} nothing={{ message: texts.noInvoices }}>
        {(byCard) =>
          byCard.map(([card, invoices]) => (
            <View key={card}>
              <PageIntroduction
                heading={texts.OVChipCardNumber}
                description={describeCard(card, invoices[0]?.product)}
                numberOfLines={2}
              />
              <View style={accountStyles.cards}>
                {invoices.map((invoice, position) => (
                  <InvoiceCard
                    key={position}
                    invoice={invoice}
                    fetchedId={fetchedId}
                    hasFailed={failedId !== undefined && failedId === invoice.invoicePDFDocId}
                    onShow={show}
                  />
                ))}
              </View>
            </View>
          ))
        }
      </QueryView>
      {pdfFile && <PdfModal title={pdfFile.description} pdfFile={pdfFile} onCancel={close} />}
    </ScrollViewScreen>
  );
}
