import { type ReactNode, useEffect, useState } from 'react';

interface Props {
  /** Asked once, for a promise such as that of `prepareFirstView`, which may be under way already. */
  until: () => Promise<void>;
  children: ReactNode;
}

/** Keeps the views away from a state that isn't ready for them. */
export function PersistenceGate({ until, children }: Props) {
  const [isLifted, setIsLifted] = useState(false);

  useEffect(() => {
    until().then(() => setIsLifted(true));
  }, []);

  return isLifted ? children : null;
}
