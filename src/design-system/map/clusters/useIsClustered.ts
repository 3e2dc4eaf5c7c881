import { createContext, useContext, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import type { Coordinate } from '@/app/travel-information/location';
import { MarkerClusters } from './MarkerClusters';

export const ClustersContext = createContext(new MarkerClusters());

/** Enters a marker for clustering, and tells whether a cluster stands in its place. */
export function useIsClustered({ latitude, longitude }: Coordinate, mayJoin: boolean): boolean {
  const clusters = useContext(ClustersContext);
  const marker = useId();
  useLayoutEffect(
    () => (mayJoin ? clusters.add(marker, { latitude, longitude }) : undefined),
    [clusters, marker, latitude, longitude, mayJoin],
  );
  return useSyncExternalStore(clusters.subscribe, () => clusters.isClustered(marker));
}
