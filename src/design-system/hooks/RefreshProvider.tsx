import { createContext, type ReactNode, useRef, useState } from 'react';

export type RefreshListener = () => unknown;

interface RefreshRegistry {
  /** Registers what `refresh` runs under this id, in place of an earlier listener; the result ends the registration. */
  addRefreshListener(id: string, listener: RefreshListener): () => void;
  /** Runs all listeners at once and waits for them; does nothing while an earlier run goes on. */
  refresh(): Promise<void>;
  isRefreshing: boolean;
}

export const RefreshContext = createContext<RefreshRegistry | undefined>(undefined);

/** Lets the parts of one screen refresh together. */
export function RefreshProvider({ children }: { children: ReactNode }) {
  const listeners = useRef(new Map<string, RefreshListener>());
  const isRunning = useRef(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const addRefreshListener = (id: string, listener: RefreshListener) => {
    listeners.current.set(id, listener);
    return () => {
      if (listeners.current.get(id) === listener) listeners.current.delete(id);
    };
  };

  const refresh = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsRefreshing(true);
    // A listener reports its failure itself; here it must not hold up the others.
    await Promise.allSettled([...listeners.current.values()].map(async (listener) => listener()));
    isRunning.current = false;
    setIsRefreshing(false);
  };

  return <RefreshContext value={{ addRefreshListener, refresh, isRefreshing }}>{children}</RefreshContext>;
}
