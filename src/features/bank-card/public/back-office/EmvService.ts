/*
 * Checks and normalises what the app asks about bank cards, sends it through `EmvApi`, and maps
 * the answers to the app's records. JSON requests run through `read`, which waits for the answer,
 * fetches the timetable's lines for a mapper and turns failures into an `EmvError`. The PDF
 * download needs no mapping and converts its failures itself.
 */
import type { DateTime } from 'luxon';
import { euroAmountToCents } from '@/app/formatting/money';
import { Service } from '@/app/registry/Injector';
import { TimeTableServiceV1 } from '@/features/departures/public/lines/TimeTableServiceV1';
import { i18n } from '@/localisation/v1/i18n';
import type { DownloadedFile, DownloadSettings } from '@/platform/files/download';
import type { Debt, MissedCkiCko, TransactionTravelDetails, TravelHistory } from '../trips/Trip';
import { EmvApi } from './EmvApi';
import { EmvError, mapToEmvError } from './EmvError';
import { isValidSrfId } from './srfId';
import { TravelDetailsMapper } from './TravelDetailsMapper';

/** What the back office knows of the trips of bank cards. Fails only with an `EmvError`. */
@Service(EmvApi, TimeTableServiceV1)
export class EmvService {
  constructor(
    private readonly api: EmvApi,
    private readonly timetable: TimeTableServiceV1,
  ) {}

  /** Finds the card that made a payment, and the trips that it paid for. */
  async getTravelDetailsForTransaction(srfId: string, amountInEuro: number): Promise<TransactionTravelDetails> {
    // Thrown before a request is made. As the method is async, the caller sees a rejected promise
    // and not a direct throw.
    if (!isValidSrfId(srfId)) throw new EmvError('Invalid srfId');
    // The back office gets the code in capitals and the amount in cents, so 12.50 euros goes out
    // as 1250.
    const payment = { srfId: srfId.toUpperCase(), transactionAmountInCents: euroAmountToCents(amountInEuro) };
    return this.read(this.api.getTravelDetailsForTransaction(payment), (mapper, answer) =>
      mapper.mapTransactionTravelDetailsToDomain(answer),
    );
  }

  /** The day of `toDate` counts in full. */
  async getTravelHistory(xBots: string[], fromDate: DateTime, toDate: DateTime, page: number): Promise<TravelHistory> {
    const ids = toHistoryIds(xBots);
    if (!Number.isInteger(page) || page < 0) throw new EmvError('page has to be an non-negative integer');
    // A `toDate` of 2 March 00:00 is sent as 2 March 23:59:59.999, or the trips of that day would
    // fall outside the period.
    return this.read(this.api.getTravelHistory(ids, fromDate, toDate.endOf('day'), page), (mapper, answer) =>
      mapper.mapTravelHistoryToDomain(answer),
    );
  }

  getDebt(xBot: string): Promise<Debt> {
    return this.read(this.api.getDebt(xBot), (mapper, answer) => mapper.mapDebtToDomain(answer));
  }

  getMissedCkiCko(xBot: string): Promise<MissedCkiCko> {
    return this.read(this.api.getMissedCkiCko(xBot), (mapper, answer) => mapper.mapMissedCkiCkoToDomain(answer));
  }

  async downloadTravelHistoryPdf(
    xBots: string[],
    fromDate: DateTime,
    toDate: DateTime,
    settings: DownloadSettings,
  ): Promise<DownloadedFile> {
    const ids = toHistoryIds(xBots);
    // Any app language other than Dutch gets the English PDF.
    const language = i18n.getLanguage() === 'nl' ? 'nl-NL' : 'en-GB';
    try {
      // The `await` matters: without it a rejected download would leave the `try` before the
      // `catch` could convert it.
      return await this.api.downloadTravelHistoryPdf(ids, fromDate, toDate.endOf('day'), language, settings);
    } catch (failure) {
      throw mapToEmvError(failure);
    }
  }

  /**
   * Builds a new mapper for each answer, with the lines that the timetable gives at that moment.
   */
  async getTravelDetailsMapper(): Promise<TravelDetailsMapper> {
    return new TravelDetailsMapper(await this.timetable.getAllLines('VELUNO'));
  }

  /**
   * The request is already under way when it comes in here. The lines are asked for only after it
   * succeeds, and their failure makes the whole call fail. A `MapError` thrown by `map` reaches
   * the caller as an `EmvError` with the same message and the original as its `cause`.
   */
  private async read<Dto, Result>(
    request: Promise<Dto>,
    map: (mapper: TravelDetailsMapper, answer: Dto) => Result,
  ): Promise<Result> {
    try {
      const answer = await request;
      return map(await this.getTravelDetailsMapper(), answer);
    } catch (failure) {
      throw mapToEmvError(failure);
    }
  }
}

/** The history wants its ids in capitals; debts and missed check-ins want them as they were given out. */
function toHistoryIds(xBots: string[]): string[] {
  // An empty list is refused here, before any request is sent.
  if (xBots.length === 0) throw new EmvError('xBots is empty');
  return xBots.map((xBot) => xBot.toUpperCase());
}
