/*
 * Describes a card product twice, as the back office sends it and as the app uses it, and maps the
 * first to the second. On the wire the dates, amounts and flags are texts, which the readers from
 * `wireValues` convert one by one. Two fields of the result are derived rather than copied:
 * whether the product is active and whether it is paid by direct debit.
 */
import type { DateTime } from 'luxon';
import { type MijnVelunoUser, mapUserDTOToDomain, type UserDTO } from './user';
import { readDate, readDecimal, readInteger } from './wireValues';

export interface CardProductDTO {
  EngravedCardId: string;
  CardHolder: UserDTO;
  CardProductId: string;
  ProductId: string;
  ProductDescription: string;
  ProductStatus: string;
  ProductType: string;
  StartDate: string;
  Enddate: string;
  Price: string;
  /**
   * Its presence is what marks a direct debit.
   */
  PaymentPeriods?: PaymentPeriodDTO[];
  InvoiceDate: string;
  FlexActive: string;
  TrainActive: string;
}

export interface PaymentPeriodDTO {
  PaymentMonth: string;
  Period: string;
  TotalPeriods: string;
  Amount: string;
  Invoiced: string;
}

/** A subscription or another product on an OV-chipkaart. Amounts are in euros. */
export interface MijnVelunoCardProduct {
  engravedCardId: string;
  cardHolder: MijnVelunoUser;
  cardProductId: string;
  productId: string;
  productDescription: string;
  productStatus: string;
  /** "J" for a year subscription, "P" for a flex product, or another code. */
  productType: string;
  startDate: DateTime;
  endDate: DateTime;
  price: number;
  paymentPeriod: PaymentPeriod[];
  invoiceDate: DateTime;
  /** 1 for yes. */
  flexActive: number;
  /** 1 for yes. */
  trainActive: number;
  /**
   * True only for the status "Actual", matched letter for letter.
   */
  active: boolean;
  /**
   * Tells a direct debit without instalments from no direct debit: both have an empty
   * `paymentPeriod`, but only the first has a list on the wire, and so true here.
   */
  isDirectDebit: boolean;
}

/** One instalment of a direct debit. */
interface PaymentPeriod {
  paymentMonth: number;
  period: number;
  totalPeriods: number;
  amount: number;
  /**
   * Read as a decimal, like `amount`, and not as a whole number.
   */
  invoiced: number;
}

export interface MijnVelunoProducts {
  products: MijnVelunoCardProduct[];
  /** Each once, in the order in which they first occur. */
  productTypes: string[];
}

export function mapCardProductToDomain(product: CardProductDTO): MijnVelunoCardProduct {
  return {
    engravedCardId: product.EngravedCardId,
    cardHolder: mapUserDTOToDomain(product.CardHolder),
    cardProductId: product.CardProductId,
    productId: product.ProductId,
    productDescription: product.ProductDescription,
    productStatus: product.ProductStatus,
    productType: product.ProductType,
    startDate: readDate(product.StartDate),
    endDate: readDate(product.Enddate),
    price: readDecimal(product.Price),
    paymentPeriod: mapPaymentPeriodsToDomain(product),
    invoiceDate: readDate(product.InvoiceDate),
    flexActive: readInteger(product.FlexActive),
    trainActive: readInteger(product.TrainActive),
    active: product.ProductStatus === 'Actual',
    isDirectDebit: Array.isArray(product.PaymentPeriods),
  };
}

function mapPaymentPeriodsToDomain({ PaymentPeriods }: CardProductDTO): PaymentPeriod[] {
  // Other products have no list; they get an empty one, so that callers can loop without a check.
  if (!Array.isArray(PaymentPeriods)) return [];
  return PaymentPeriods.map((period) => ({
    paymentMonth: readInteger(period.PaymentMonth),
    period: readInteger(period.Period),
    totalPeriods: readInteger(period.TotalPeriods),
    amount: readDecimal(period.Amount),
    invoiced: readDecimal(period.Invoiced),
  }));
}
