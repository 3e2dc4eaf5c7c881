import { useEffectEvent, useLayoutEffect } from 'react';
import { modalClosings } from './backClosesModals.web';
import type * as Phone from './useBackCloses';

export const useBackCloses: typeof Phone.useBackCloses = (isOpen, close) => {
  const closeAsNow = useEffectEvent(() => close?.());
  // No later than the modal goes: a page that leaves with it takes a step back of its own.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const closing = () => closeAsNow();
    modalClosings.push(closing);
    return () => {
      modalClosings.splice(modalClosings.indexOf(closing), 1);
    };
  }, [isOpen]);
};
