import { type PropsWithChildren, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import type { Region } from '../geo/region';
import { ClusterMarker } from './ClusterMarker';
import { MarkerClusters } from './MarkerClusters';
import { ClustersContext } from './useIsClustered';

interface MapClustersProps extends PropsWithChildren {
  /** Absent when the map's markers are not to be clustered. */
  zoom?: number;
  /** Told where the markers of a pressed cluster lie. */
  onPress?(region: Region): void;
}

/** The markers of a map, with a cluster in the place of those that stand too close together. */
export function MapClusters({ zoom, onPress, children }: MapClustersProps) {
  const [clusters] = useState(() => new MarkerClusters());
  useLayoutEffect(() => clusters.setZoom(zoom), [clusters, zoom]);
  const shown = useSyncExternalStore(clusters.subscribe, clusters.getClusters);

  return (
    <ClustersContext value={clusters}>
      {children}
      {shown.map((cluster) => (
        <ClusterMarker
          key={`cluster-${cluster.id}`}
          cluster={cluster}
          onPress={() => onPress?.(clusters.areaOf(cluster).toRegion())}
        />
      ))}
    </ClustersContext>
  );
}
