import { useAccountQuery } from '../loading/useAccountQuery';

/** The customer's flex products, and all trips of the chosen one. Where there is only one, nobody has to choose. */
export function useFlexTrips(chosenId: string | undefined) {
  const cards = useAccountQuery(['flexCards'], (service) => service.getMyFlexCards());
  const onlyCard = cards.data?.length === 1 ? cards.data[0] : undefined;
  const cardProductId = chosenId ?? onlyCard?.cardProductId;
  const trips = useAccountQuery(['trips', cardProductId], (service) => service.getTrips(cardProductId!), {
    enabled: cardProductId !== undefined,
    leavesWhenRefused: false,
  });
  return { cards, cardProductId, trips };
}
