import { type ReactNode, useEffect, useState } from 'react';
import { Log } from '@/app/log/Log';
import type { Persistor } from './Persistor';

interface Props {
  persistor: Persistor;
  /** Runs once, when the stored state is there and before any view is. */
  beforeLift: () => Promise<unknown>;
  children: ReactNode;
}

/** Shows nothing until the stored state is restored and `beforeLift` has ended, well or not. */
export function PersistenceGate({ persistor, beforeLift, children }: Props) {
  const [isLifted, setIsLifted] = useState(false);

  useEffect(() => {
    persistor.ready
      .then(beforeLift)
      .catch((error) => Log.error(error, 'A step before the first view failed'))
      .then(() => setIsLifted(true));
  }, []);

  return isLifted ? children : null;
}
