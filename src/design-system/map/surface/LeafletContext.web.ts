import type { Map as LeafletMap } from 'leaflet';
import { createContext, useContext } from 'react';

export const LeafletContext = createContext<LeafletMap | undefined>(undefined);

/** The map around a marker, circle or line. */
export function useLeafletMap(): LeafletMap {
  const map = useContext(LeafletContext);
  if (!map) throw new Error('This can only be shown on a map');
  return map;
}
