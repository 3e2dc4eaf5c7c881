import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDebounced } from './useDebounced';

/** Whether the screen is in front, told after `delayMillis` so that a passing focus goes unnoticed. */
export function useIsScreenInFront(delayMillis = 200): boolean {
  const [isFocused, setIsFocused] = useState(false);

  useFocusEffect(
    useCallback(() => {
      setIsFocused(true);
      return () => setIsFocused(false);
    }, []),
  );

  return useDebounced(isFocused, delayMillis);
}
