/*
 * Caches the balance per card number, so another card doesn't get the earlier one's balance. It
 * fetches while the screen is in front and a number is given.
 */
import { useQuery } from '@tanstack/react-query';
import { isRefusal } from '@/app/gateway/isRefusal';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { type CardBalance, TranslinkService } from './TranslinkService';

/** Null when the back office has nothing for this number. */
export function useTranslinkBalanceQuery(cardNumber = '') {
  const service = useService(TranslinkService);
  return useQuery({
    queryKey: ['translink/balance', cardNumber],
    queryFn: () => fetchBalance(service, cardNumber),
    enabled: useIsScreenInFront() && cardNumber !== '',
    staleTime: toMillis({ minutes: 5 }),
    gcTime: toMillis({ minutes: 10 }),
  });
}

async function fetchBalance(service: TranslinkService, cardNumber: string): Promise<CardBalance | null> {
  try {
    const balance = await service.getSaldo(cardNumber);
    // Null counts as a successful answer and is cached as such; undefined isn't allowed as query
    // data.
    return Number.isNaN(balance.cardBalanceCents) ? null : balance;
  } catch (error) {
    if (isRefusal(error)) return null;
    // Thrown on, so that the query ends in its error state.
    throw error;
  }
}
