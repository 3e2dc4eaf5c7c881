import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

function subscribe(onChange: () => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Never in a browser. */
export function useIsKeyboardShown(): boolean {
  return useSyncExternalStore(subscribe, () => Keyboard.isVisible());
}
