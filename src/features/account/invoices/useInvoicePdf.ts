import { useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import type { PdfFile } from '@/design-system/modals/PdfFile';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { invoiceFilePrefix } from '../public/records/invoice';

export function useInvoicePdf() {
  const service = useService(MijnVelunoService);
  const [fetchedId, setFetchedId] = useState<string>();
  const [pdfFile, setPdfFile] = useState<PdfFile>();

  async function show(documentId: string) {
    setFetchedId(documentId);
    try {
      const content = await service.getInvoicePdf(documentId);
      setPdfFile({
        description: `Invoice ${documentId}`,
        filename: `${invoiceFilePrefix}${documentId}.pdf`,
        url: `data:application/pdf;base64,${content}`,
      });
    } catch (error) {
      Log.info('Could not fetch an invoice: {Reason}', String(error));
    }
    setFetchedId(undefined);
  }

  return { pdfFile, fetchedId, show, close: () => setPdfFile(undefined) };
}
