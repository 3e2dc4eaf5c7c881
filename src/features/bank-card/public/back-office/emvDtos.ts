// The records of the bank-card back office. Any field may be missing from an answer.

export interface TransactionTravelDetailsDto {
  xBot?: string;
  trips?: TripDto[];
}

export interface TripDto {
  tripId?: number;
  /** "CheckInMissing" and "CheckOutMissing", in any case, are the two that mean something. */
  status?: string;
  departure?: StopAtTimeDto;
  arrival?: StopAtTimeDto;
  operator?: string;
  modeOfTransport?: string;
  lineNumber?: string;
  fareInCents?: number;
}

export interface StopAtTimeDto {
  name?: string;
  dateTime?: string;
}

export interface TravelHistoryDto {
  /** Null on the last page. */
  nextPage?: number | null;
  trips?: TripDto[];
}

export interface DebtDto {
  debtInCents?: number;
  relatedTrips?: TripWithDebtDto[];
}

export interface TripWithDebtDto {
  debtInCents?: number;
  trip?: TripDto;
}

export interface MissedCkiCkoDto {
  trips?: TripDto[];
}

export interface ErrorDto {
  message?: string | null;
}

export interface PaymentLookup {
  srfId: string;
  transactionAmountInCents: number;
}
