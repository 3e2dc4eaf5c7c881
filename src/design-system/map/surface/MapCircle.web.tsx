import { circle } from 'leaflet';
import { useLayoutEffect } from 'react';
import { useLeafletSurface } from './LeafletContext.web';
import type * as Phone from './MapCircle';

export const MapCircle: typeof Phone.MapCircle = ({ center, radius, strokeColor, fillColor }) => {
  const { map } = useLeafletSurface();
  const { latitude, longitude } = center;

  useLayoutEffect(() => {
    const drawn = circle([latitude, longitude], {
      radius,
      stroke: strokeColor !== undefined,
      color: strokeColor,
      weight: 1,
      fill: fillColor !== undefined,
      fillColor,
      fillOpacity: 1,
      interactive: false,
    }).addTo(map);
    return () => void drawn.remove();
  }, [map, latitude, longitude, radius, strokeColor, fillColor]);

  return null;
};
