import { type Map as LeafletMap, type Polyline, polyline } from 'leaflet';
import { useLayoutEffect } from 'react';
import { useLeafletSurface } from './LeafletContext.web';
import type * as Phone from './MapPolyline';

const zIndexes = new WeakMap<object, number>();

export const MapPolyline: typeof Phone.MapPolyline = (props) => {
  const { coordinates, strokeColor, strokeWidth, zIndex = 0, testID } = props;
  const { map } = useLeafletSurface();

  useLayoutEffect(() => {
    const path = coordinates.map(({ latitude, longitude }): [number, number] => [latitude, longitude]);
    const drawn = polyline(path, { color: strokeColor, weight: strokeWidth, opacity: 1, interactive: false });
    zIndexes.set(drawn, zIndex);
    drawn.addTo(map);
    raiseLinesAbove(zIndex, map);
    return () => void drawn.remove();
  }, [map, coordinates, strokeColor, strokeWidth, zIndex]);

  // The line itself is paint on a canvas.
  return testID ? <div hidden data-testid={testID} /> : null;
};

/** Leaflet paints its lines in the order in which they came. */
function raiseLinesAbove(zIndex: number, map: LeafletMap): void {
  const higher: Polyline[] = [];
  map.eachLayer((layer) => {
    if ((zIndexes.get(layer) ?? zIndex) > zIndex) higher.push(layer as Polyline);
  });
  for (const line of higher.sort((a, b) => zIndexes.get(a)! - zIndexes.get(b)!)) line.bringToFront();
}
