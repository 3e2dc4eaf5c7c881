import { type DependencyList, type EffectCallback, useEffect } from 'react';

/** An effect that runs again only when its dependencies read differently as JSON, however often they are built anew. */
export function useDeepCompareEffect(effect: EffectCallback, dependencies: DependencyList) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  useEffect(effect, [JSON.stringify(dependencies)]);
}
