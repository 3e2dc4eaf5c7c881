import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { customerSupportStore } from '../public/support/customerSupportStore';

/** Refreshes the stored help once for each showing. A failure only matters while there is none to fall back on. */
export function useFreshHelp() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(customerSupportStore);
  const isStored = useAppSelector(
    (state) => selectors.faq(state).length > 0 && selectors.contactMethods(state).length > 0,
  );
  const { isError, refetch } = useQuery({
    queryKey: ['customerSupport'],
    queryFn: () =>
      Promise.all([dispatch(actions.refreshContactMethods()).unwrap(), dispatch(actions.refreshFAQ()).unwrap()]),
    staleTime: Infinity,
    gcTime: 0,
  });
  return { isMissing: isError && !isStored, retry: refetch };
}
