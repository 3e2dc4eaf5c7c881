import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback } from 'react';
import { AppState } from 'react-native';

/** Runs the callback when the screen comes to the front, and when the app returns to the foreground with it. */
export function useEffectOnViewActive(callback: () => unknown, dependencies: DependencyList = []) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  const run = useCallback(callback, dependencies);

  useFocusEffect(
    useCallback(() => {
      run();
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') run();
      });
      return () => subscription.remove();
    }, [run]),
  );
}
