import { useContext, useEffect } from 'react';
import { RefreshContext, type RefreshListener } from './RefreshProvider';

/** Has the listener run when the traveller refreshes the screen; without a `RefreshProvider` it does nothing. */
export function useRefresh(id: string, listener: RefreshListener) {
  const addRefreshListener = useContext(RefreshContext)?.addRefreshListener;

  useEffect(() => addRefreshListener?.(id, listener), [id, listener, addRefreshListener]);
}
