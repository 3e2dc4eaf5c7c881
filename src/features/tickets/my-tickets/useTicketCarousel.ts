/*
 * Keeps what the carousel shows in one state: undefined while it is closed, otherwise a list of
 * purchase ids with the selected one, or a reservation. The ids are copied at the moment of
 * opening, so later lists don't reach an open carousel.
 */
import { useState } from 'react';
import { useEffectOnViewActive } from '@/design-system/hooks/useEffectOnViewActive';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import type { CarouselContent } from '../carousel/TicketCarousel';
import type { ActivatedPurchase, PaidPurchase, UnactivatedPurchase } from '../public/records/purchase';

/** What the carousel shows. Its pages keep their order while it is open, whatever is activated meanwhile. */
export function useTicketCarousel(
  activated: ActivatedPurchase[],
  unactivated: UnactivatedPurchase[],
  opensAtOnce: boolean,
) {
  const [content, setContent] = useState<CarouselContent>();

  // Activated tickets come first: a and b activated with c unactivated give the pages a, b, c.
  function contentAt(purchase: PaidPurchase): CarouselContent {
    return { purchaseIds: [...activated, ...unactivated].map(({ id }) => id), selectedId: purchase.id };
  }

  useEffectOnViewActive(() => {
    const [first] = activated;
    // The effect runs again when the lists change; `open ??` then keeps the page the traveller is
    // on.
    if (opensAtOnce && first) setContent((open) => open ?? contentAt(first));
  }, [opensAtOnce, activated, unactivated]);

  return {
    content,
    openPurchase: (purchase: PaidPurchase) => setContent(contentAt(purchase)),
    openReservation: (reservation: Reservation) => setContent({ reservation }),
    close: () => setContent(undefined),
  };
}
