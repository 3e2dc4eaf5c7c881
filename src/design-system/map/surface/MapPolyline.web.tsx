import { polyline } from 'leaflet';
import { useLayoutEffect } from 'react';
import { useLeafletSurface } from './LeafletContext.web';
import type * as Phone from './MapPolyline';

export const MapPolyline: typeof Phone.MapPolyline = ({ coordinates, strokeColor, strokeWidth, testID }) => {
  const { map } = useLeafletSurface();

  useLayoutEffect(() => {
    const path = coordinates.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
    const drawn = polyline(path, { color: strokeColor, weight: strokeWidth, opacity: 1, interactive: false });
    drawn.addTo(map);
    return () => void drawn.remove();
  }, [map, coordinates, strokeColor, strokeWidth]);

  // The line itself is paint on a canvas.
  return testID ? <div hidden data-testid={testID} /> : null;
};
