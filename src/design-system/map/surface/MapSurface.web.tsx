import { useImperativeHandle, useRef } from 'react';
import { Ground } from '../browser-ground/Ground.web';
import { MapClusters } from '../clusters/MapClusters';
import { LeafletContext } from './LeafletContext.web';
import type * as Phone from './MapSurface';
import { UserPosition } from './UserPosition.web';
import { useLeaflet } from './useLeaflet.web';

export const MapSurface: typeof Phone.MapSurface = (props) => {
  const { ref, clusteringEnabled, userLocation, testID, children } = props;
  const container = useRef<HTMLDivElement>(null);
  const { surface, zoom, moveTo } = useLeaflet(container, props);
  useImperativeHandle(ref, () => ({ moveTo }));

  return (
    <div ref={container} className="map-surface" data-testid={testID}>
      {surface && (
        <LeafletContext value={surface}>
          <Ground />
          {userLocation && <UserPosition location={userLocation} />}
          <MapClusters zoom={clusteringEnabled ? zoom : undefined} onOpen={moveTo}>
            {children}
          </MapClusters>
        </LeafletContext>
      )}
    </div>
  );
};
