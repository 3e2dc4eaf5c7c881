import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

interface Props {
  /** Asked once, for a promise such as that of `prepareFirstView`, which may be under way already. */
  until: () => Promise<void>;
  children: ReactNode;
}

/** Keeps the views away from a state that isn't ready for them. */
export function PersistenceGate({ until, children }: Props) {
  const [isLifted, setIsLifted] = useState(false);

  const liftWhenReady = useEffectEvent(() => until().then(() => setIsLifted(true)));
  useEffect(() => void liftWhenReady(), []);

  return isLifted ? children : null;
}
