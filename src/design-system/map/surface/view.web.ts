import type { LatLngTuple, Map as LeafletMap } from 'leaflet';
import type { Region } from '../geo/region';
import { zoomOfRegion } from '../geo/zoom';

interface View {
  center: LatLngTuple;
  zoom: number;
}

/** How long the map takes to follow the traveller. */
export const glideMillis = 500;

export const stillness = matchMedia('(prefers-reduced-motion: reduce)');

/** The closest view in which the whole region can be seen. */
export function viewOf(region: Region, map: LeafletMap): View {
  const { latitude, longitude, latitudeDelta } = region;
  const { x: width, y: height } = map.getSize();
  const top = map.project([latitude + latitudeDelta / 2, longitude], 0);
  const bottom = map.project([latitude - latitudeDelta / 2, longitude], 0);
  const zoom = Math.min(zoomOfRegion(region, width), Math.log2(height / (bottom.y - top.y)));
  return {
    center: [latitude, longitude],
    zoom: Math.min(Math.max(zoom, map.getMinZoom()), map.getMaxZoom()),
  };
}

export function regionOf(map: LeafletMap): Region {
  const { lat: latitude, lng: longitude } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function glideTo(region: Region, map: LeafletMap): void {
  const { center, zoom } = viewOf(region, map);
  const animate = !stillness.matches;
  // A region told by the map and given back is not exactly the same: the zoom level must not creep.
  if (Math.abs(zoom - map.getZoom()) < 0.01) {
    // With this linearity Leaflet slows down as a cube does.
    map.panTo(center, { animate, duration: glideMillis / 1000, easeLinearity: 1 / 3 });
  } else if (animate) map.flyTo(center, zoom, { duration: 0.6 });
  else map.setView(center, zoom, { animate });
}
