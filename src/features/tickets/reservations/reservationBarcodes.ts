import type { AvailabilityType } from '@/features/shop/public/attractions/availability';
import type { BarcodeType, Reservation } from '@/features/shop/public/attractions/reservation';

/** One barcode of a paid reservation, with all that its big ticket shows. */
export interface ReservationBarcodeItem {
  productName: string;
  ticketType: string;
  barcodeId: string;
  barcodeNumber: string;
  barcodeType: BarcodeType;
  availabilityType: AvailabilityType;
  dateTime: string;
  logo: string;
  barcodeBase64: string;
}

export function getTicketsOfReservation({ product, availability, tickets }: Reservation): ReservationBarcodeItem[] {
  return tickets.flatMap(({ id, name, barcodes = [] }) =>
    barcodes.map(({ barcode, barcodeType, barcodeBase64 }, position) => ({
      productName: product.name,
      ticketType: name,
      barcodeId: `${id}_${position}`,
      barcodeNumber: barcode,
      barcodeType,
      availabilityType: availability.availabilityType,
      dateTime: availability.dateTime,
      logo: product.logo,
      barcodeBase64,
    })),
  );
}
