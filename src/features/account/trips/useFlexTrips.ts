import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import { useAccountQuery } from '../loading/useAccountQuery';
import { MijnVelunoError } from '../public/client/MijnVelunoError';

/** The customer's flex products, and all trips of the chosen one. `retry` is there when either couldn't be loaded. */
export function useFlexTrips(cardProductId: string | undefined) {
  const cards = useAccountQuery(['flexCards'], (service) => service.getMyFlexCards());
  const trips = useAccountQuery(['trips', cardProductId], (service) => service.getTrips(cardProductId!), {
    enabled: cardProductId !== undefined,
    leavesWhenRefused: false,
  });
  useWhenActive(() => [cards.refresh(), trips.refresh()]);

  const failed = [cards, trips].find(({ data, error }) => !data && error && error !== MijnVelunoError.noProductsFound);
  return {
    flexCards: cards.data ?? [],
    trips: trips.data ?? [],
    isLoading: cards.isLoading || trips.isLoading,
    retry: failed?.reload,
  };
}
