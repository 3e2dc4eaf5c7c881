import { useImperativeHandle, useRef } from 'react';
import { i18n } from '@/localisation/v2/i18n';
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
    <section ref={container} className="map-surface" aria-label={i18n.navigation.map.title} data-testid={testID}>
      {surface && (
        <LeafletContext value={surface}>
          <Ground />
          {userLocation && <UserPosition location={userLocation} />}
          <MapClusters zoom={clusteringEnabled ? zoom : undefined} onPress={props.onClusterPress}>
            {children}
          </MapClusters>
        </LeafletContext>
      )}
    </section>
  );
};
