/*
 * Fetches the PDF of an invoice and tracks which document is on its way, which one failed and
 * which file is open.
 */
import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import type { PdfFile } from '@/design-system/modals/PdfFile';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { invoiceFilePrefix } from '../public/records/invoice';

/** The document of the invoice that the customer has asked for. */
export function useInvoicePdf() {
  const service = useService(MijnVelunoService);
  const [fetchedId, setFetchedId] = useState<string>();
  const [failedId, setFailedId] = useState<string>();
  const [pdfFile, setPdfFile] = useState<PdfFile & { description: string }>();

  async function show(documentId: string, title: string) {
    setFetchedId(documentId);
    // Takes the former failure off the screen as the new attempt begins.
    setFailedId(undefined);
    try {
      const content = await service.getInvoicePdf(documentId);
      setPdfFile({
        description: title,
        filename: `${invoiceFilePrefix}${documentId}.pdf`,
        url: `data:application/pdf;base64,${content}`,
      });
    } catch (error) {
      // The error ends here, so callers needn't catch it; the screen learns of it through
      // failedId.
      Log.info('Could not fetch an invoice: {Reason}', String(error));
      setFailedId(documentId);
    }
    // Reached after either outcome, or the invoice buttons would stay disabled.
    setFetchedId(undefined);
  }

  return { pdfFile, fetchedId, failedId, show, close: () => setPdfFile(undefined) };
}
