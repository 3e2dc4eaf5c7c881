import { type Ref, useImperativeHandle, useRef } from 'react';
import { LocationService } from '@/app/location/LocationService';
import { useService } from '@/app/registry/useService';
import type { Coordinate } from '@/app/travel-information/location';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { MapInternal, type MapInternalProps, type SavedMap } from './MapInternal';

export interface MapProps extends MapInternalProps {
  ref?: Ref<MapHandle>;
  /** Keeps the map also while its screen is out of focus. */
  alwaysKeepFocused?: boolean;
}

export interface MapHandle {
  /** Stops following the traveller and shows this place instead. */
  moveMapToLocation(coordinate: Coordinate, zoomIn?: boolean): void;
}

/** Exists only while its screen has focus; what it showed then is what it shows when the screen comes back. */
export function Map({ ref, alwaysKeepFocused, ...props }: MapProps) {
  const locationService = useService(LocationService);
  const isFocused = useIsScreenInFront();
  const shown = useRef<MapInternal>(null);
  const missedMove = useRef<Parameters<MapHandle['moveMapToLocation']>>(undefined);
  useImperativeHandle(ref, () => ({
    moveMapToLocation(...move) {
      if (shown.current) shown.current.moveMapToLocation(...move);
      else missedMove.current = move;
    },
  }));

  function show(map: MapInternal | null) {
    shown.current = map;
    if (map && missedMove.current) map.moveMapToLocation(...missedMove.current);
    missedMove.current = undefined;
  }

  const savedMap = useRef<SavedMap>(undefined);
  if (!alwaysKeepFocused && !isFocused) return null;
  return <MapInternal ref={show} {...props} locationService={locationService} savedMap={savedMap} />;
}
