/*
 * Knows the paths, bodies and headers of the back office's bank-card requests and sends them
 * through the gateway. JSON answers are passed on unchecked as DTOs whose fields are optional, and
 * only the PDF download looks at what came back.
 */
import type { DateTime } from 'luxon';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';
import type { DownloadedFile, DownloadSettings } from '@/platform/files/download';
import type { DebtDto, MissedCkiCkoDto, PaymentLookup, TransactionTravelDetailsDto, TravelHistoryDto } from './emvDtos';

const asJson = { 'Content-Type': 'application/json' };

@Service(ApiGateway)
export class EmvApi {
  constructor(private readonly gateway: ApiGateway) {}

  getTravelDetailsForTransaction(body: PaymentLookup): Promise<TransactionTravelDetailsDto> {
    return this.gateway.postJson('/emv/register/getTravelDetailsForTransaction', undefined, body, asJson);
  }

  getTravelHistory(xBots: string[], fromDate: DateTime, toDate: DateTime, page: number): Promise<TravelHistoryDto> {
    return this.gateway.postJson(`/emv/travelHistory/${page}`, undefined, historyOf(xBots, fromDate, toDate), asJson);
  }

  async downloadTravelHistoryPdf(
    xBots: string[],
    fromDate: DateTime,
    toDate: DateTime,
    language: string,
    settings: DownloadSettings,
  ): Promise<DownloadedFile> {
    const query = historyOf(xBots, fromDate, toDate);
    const headers = { 'Accept-Language': language };
    // A type that starts with `text/` or contains `json` is no PDF: "text/html" and
    // "application/problem+json" are both turned down. A file without a type is let through.
    const file = await this.gateway.downloadBlob('/emv/travelHistory/export/pdf', settings, headers, query);
    // The login page of a public network also comes with status 200.
    if (!/^text\/|json/.test(file.mimeType ?? '')) return file;
    // The download has already made a file, which nobody would get hold of after the throw, so it
    // is removed first.
    await file.remove();
    throw new Error(`The travel history came as ${file.mimeType}`);
  }

  getDebt(xBot: string): Promise<DebtDto> {
    // The id is part of the path here, so characters such as "/" or "+" have to be escaped.
    return this.gateway.getJson(`/emv/debt/${encodeURIComponent(xBot)}`);
  }

  getMissedCkiCko(xBot: string): Promise<MissedCkiCkoDto> {
    return this.gateway.getJson(`/emv/travelHistory/missedCheckInOut/${encodeURIComponent(xBot)}`);
  }
}

/**
 * Writes full ISO times with their offset, such as 2026-02-02T00:00:00.000+01:00. The last day is
 * not stretched here: the caller passes the end it wants.
 */
function historyOf(xBots: string[], fromDate: DateTime, toDate: DateTime) {
  return { xBots, fromDate: fromDate.toISO(), toDate: toDate.toISO() };
}
