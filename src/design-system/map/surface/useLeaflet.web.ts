import { canvas, map as createMap, type Map as LeafletMap, type MapOptions } from 'leaflet';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { addStyleSheet } from '@/platform/style-sheet/addStyleSheet.web';
import type { Region } from '../geo/region';
import type { LeafletSurface } from './LeafletContext.web';
import type { MapSurfaceProps } from './MapSurface';
import { MarkerPane } from './MarkerPane.web';
import { mapStyles } from './mapStyles.web';
import { glideTo, regionOf, viewOf } from './view.web';

addStyleSheet(mapStyles);

const mapOptions: MapOptions = {
  zoomControl: false,
  attributionControl: false,
  zoomSnap: 0,
  wheelPxPerZoomLevel: 100,
  fadeAnimation: false,
  preferCanvas: true,
};

/** Makes a Leaflet map of the container, and reports what happens to it as every surface does. */
export function useLeaflet(container: RefObject<HTMLDivElement | null>, props: MapSurfaceProps) {
  const [surface, setSurface] = useState<LeafletSurface>();
  const [zoom, setZoom] = useState<number>();
  const isMovedByApp = useRef(false);

  const create = useEffectEvent(() => {
    const created = createMap(container.current!, {
      ...mapOptions,
      minZoom: props.minZoomLevel,
      maxZoom: props.maxZoomLevel,
      // What lies half a screen outside the view is drawn too, so that it is there when the map is dragged.
      renderer: canvas({ padding: 0.5 }),
    });
    const { center, zoom: firstZoom } = viewOf(props.initialRegion, created);
    return created.setView(center, firstZoom, { animate: false });
  });
  const onMoveStart = useEffectEvent(() => {
    if (!isMovedByApp.current) props.onGesture?.();
  });
  const onMoveEnd = useEffectEvent((moved: LeafletMap) => {
    setZoom(moved.getZoom());
    props.onRegionChange(regionOf(moved));
  });
  const onPress = useEffectEvent((pressed: Element) => {
    if (!pressed.closest('.map-marker')) props.onPress?.();
  });
  const onReady = useEffectEvent(() => props.onReady?.());

  useLayoutEffect(() => {
    const created = create();
    created.on('movestart', () => onMoveStart());
    created.on('moveend', () => onMoveEnd(created));
    created.on('click', ({ originalEvent }) => onPress(originalEvent.target as Element));
    const resizing = new ResizeObserver(() => created.invalidateSize({ animate: false }));
    resizing.observe(created.getContainer());

    setSurface({ map: created, markers: new MarkerPane(created) });
    setZoom(created.getZoom());
    onReady();
    return () => {
      resizing.disconnect();
      remove(created);
    };
  }, []);

  const moveTo = (region: Region) => {
    if (!surface) return;
    isMovedByApp.current = true;
    glideTo(region, surface.map);
    isMovedByApp.current = false;
  };
  return { surface, zoom, moveTo };
}

/** Leaflet begins and ends a zoom on timers that it doesn't clear, and then throws for the panes that it has removed. */
function remove(map: LeafletMap): void {
  clearTimeout((map.scrollWheelZoom as { _timer?: number })._timer);
  Object.assign(map, { _animatingZoom: false }).remove();
}
