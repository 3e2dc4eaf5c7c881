import type { Map as LeafletMap } from 'leaflet';
import { createContext, useContext } from 'react';
import type { MarkerPane } from './MarkerPane.web';

export interface LeafletSurface {
  map: LeafletMap;
  markers: MarkerPane;
}

export const LeafletContext = createContext<LeafletSurface | undefined>(undefined);

/** The map around a marker, circle or line. */
export function useLeafletSurface(): LeafletSurface {
  const surface = useContext(LeafletContext);
  if (!surface) throw new Error('This can only be shown on a map');
  return surface;
}
