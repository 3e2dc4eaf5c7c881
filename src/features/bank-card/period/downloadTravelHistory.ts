/*
 * Downloads the PDF, saves it under a name that holds its dates, and shows an alert when
 * `saveDocument` reports `isNotified`. Failures are not caught here, so the caller has to show
 * them.
 */
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { saveDocument } from '@/platform/files/saveDocument';
import type { EmvService } from '../public/back-office/EmvService';
import type { Period } from './Period';

/**
 * One minute for the download.
 */
const timeoutMillis = 60_000;

/** Fetches the period's trips as a PDF file, and hands that to the traveller. */
export async function downloadTravelHistory(
  service: EmvService,
  xBot: string,
  { fromDate, toDate }: Period,
): Promise<void> {
  const { fileDescription, downloadComplete } = i18n.screens.emv.downloadHistory;
  // ISO dates have no slashes or colons, so they fit in a file name, as in "2026-02-02 -
  // 2026-03-02.pdf". The same texts fill the description.
  const dates = { fromDate: `${fromDate.toISODate()}`, toDate: `${toDate.toISODate()}` };
  const fileName = `VELUNO ${dates.fromDate} - ${dates.toDate}.pdf`;

  const file = await service.downloadTravelHistoryPdf([xBot], fromDate, toDate, { fileName, timeoutMillis });
  const description = formatString(fileDescription, dates);
  const { isNotified } = await saveDocument(file, { fileName, description, mimeType: 'application/pdf' });
  if (isNotified) showAlert(downloadComplete.title, downloadComplete.description);
}
