/*
 * Fetches the flex subscriptions through React Query, which starts by itself only while the screen
 * around it has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { FlexService } from './FlexService';

export function useFlexSubscriptionsQuery() {
  const service = useService(FlexService);
  return useQuery({
    queryKey: ['flexSubscriptions'],
    queryFn: () => service.getSubscriptions(),
    enabled: useIsFocused(),
  });
}
