import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/** Closes a pop-up when a link, a notification or a button in it leads away from its screen: it would cover the next. */
export function useCloseWhenLeft(isOpen: boolean, close: (() => void) | undefined): void {
  const navigation = useContext(NavigationContext);
  const closeIfOpen = useEffectEvent(() => {
    if (isOpen) close?.();
  });
  useEffect(() => navigation?.addListener('blur', () => closeIfOpen()), [navigation]);
}
