import { View } from 'react-native';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { PdfModal } from '@/design-system/modals/PdfModal';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { i18n } from '@/localisation/v1/i18n';
import { useAccountQuery } from '../loading/useAccountQuery';
import { accountStyles } from '../views/accountStyles';
import { describeCard } from '../views/accountTexts';
import { PageIntroduction } from '../views/PageIntroduction';
import { InvoiceCard } from './InvoiceCard';
import { useInvoicePdf } from './useInvoicePdf';

export function MijnVelunoInvoicesScreen() {
  const { data: byCard, isLoading, reload } = useAccountQuery(['invoices'], (service) => service.getInvoices());
  const { pdfFile, fetchedId, show, close } = useInvoicePdf();
  const texts = i18n.screens.mijnVeluno.invoices;

  if (isLoading) return <LoadingScreen />;
  if (!byCard?.size) {
    return (
      <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoInvoicesScreen">
        {byCard ? <LumoraCard type="oeps" message={texts.noInvoices} /> : <LoadFailure onRetry={reload} />}
      </ScrollViewScreen>
    );
  }

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.headedPage} testID="MijnVelunoInvoicesScreen">
      {[...byCard].map(([card, invoices]) => (
        <View key={card}>
          <PageIntroduction
            heading={texts.OVChipCardNumber}
            description={describeCard(card, invoices[0]?.product)}
            numberOfLines={2}
          />
          <View style={accountStyles.cards}>
            {invoices.map((invoice, position) => (
              <InvoiceCard key={position} invoice={invoice} fetchedId={fetchedId} onShow={show} />
            ))}
          </View>
        </View>
      ))}
      {pdfFile && <PdfModal title={pdfFile.filename} pdfFile={pdfFile} onCancel={close} />}
    </ScrollViewScreen>
  );
}
