/*
 * Loads the ticket types for the chosen day and leaves the counting to TicketCounts. This
 * component adds what the counter can't know: how many tickets may be taken, and whether another
 * step follows, which decides the text on the button.
 */
import { useService } from '@/app/registry/useService';
import { QueryView } from '@/design-system/query-view/QueryView';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import type { Availability } from '../public/attractions/availability';
import type { MultiTicketingProduct } from '../public/attractions/multiTicketingProduct';
import { MaxGlobalResellerTickets, type ReservationTicketLine } from '../public/attractions/reservation';
import { MultiTicketingService } from '../public/ticketing/MultiTicketingService';
import { SpinnerScreen } from '../SpinnerScreen';
import { TicketCounts } from './TicketCounts';
import { useOffer } from './useOffer';

interface Props {
  product: MultiTicketingProduct;
  availability: Availability;
  onComplete: (lines: ReservationTicketLine[]) => void;
}

/** How many tickets of each type. The counts go with the list that they were chosen from. */
export function Step2({ product, availability: { day, amount }, onComplete }: Props) {
  const service = useService(MultiTicketingService);
  // The day is part of the key, so types loaded for one day aren't shown for another.
  const offer = useOffer(['ticketTypes', product.id, day], () => service.getTicketTypes(product.id, day));
  const texts = i18n.shop.multiTicketing.modal.step2;

  // The lower of the general maximum and the places left is the limit. A missing amount falls back
  // to the maximum, but 0 is kept by ?? and gives a limit of 0.
  return (
    <QueryView query={offer} waiting={<SpinnerScreen />} style={lumoraStyles.cardWithMargin}>
      {(types) => (
        <TicketCounts
          types={types}
          limit={Math.min(MaxGlobalResellerTickets, amount ?? MaxGlobalResellerTickets)}
          buttonText={product.hasExtraFields ? texts.continueStep3 : texts.continue}
          onComplete={onComplete}
        />
      )}
    </QueryView>
  );
}
