import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { TranslinkService } from './TranslinkService';

export function useTranslinkBalanceQuery(cardNumber = '') {
  const service = useService(TranslinkService);
  return useQuery({
    queryKey: ['translink/balance', cardNumber],
    queryFn: () => service.getSaldo(cardNumber),
    enabled: useIsScreenInFront() && cardNumber !== '',
    staleTime: toMillis({ minutes: 5 }),
    gcTime: toMillis({ minutes: 10 }),
  });
}
