import { createContext, useContext } from 'react';
import type { Coordinate, JourneyAdviceLocation } from '@/app/travel-information/location';
import type { Stop } from '@/app/travel-information/stop';
import type { Region } from '@/design-system/map/geo/region';
import type { MaasLocation } from '@/features/shared-mobility/public/facilities/MaasLocation';
import type { MapPoi } from '../../public/pois/MapPoi';
import type { MapItem } from './MapItem';
import type { AddListener } from './useListeners';

export type MapTab = 'publicTransport' | 'maas' | 'servicePoints';

export interface LocationEvent {
  coordinate: Coordinate;
  zoomIn: boolean;
}

/** Listeners are called before the new state is drawn: they go by their argument, not by the context. */
export interface MapContextValue {
  activeTab: MapTab;
  /** Another tab ends the selection. */
  setActiveTab(tab: MapTab): void;
  currentSearchLocation?: JourneyAdviceLocation;
  setCurrentSearchLocation(location: JourneyAdviceLocation): void;
  clearCurrentSearchLocation(): void;
  /** What gets an ordinary marker: without what is filtered out, and without the selected item. */
  stops: Stop[];
  servicePoints: MapPoi[];
  maasLocations: MaasLocation[];
  selectedStop?: Stop;
  selectedServicePoint?: MapPoi;
  selectedMaasLocation?: MaasLocation;
  setSelectedItem(item: MapItem): void;
  clearSelectedItem(): void;
  setRegion(region: Region): void;
  /** Told of each selected item, and of nothing when the selection ends. */
  addItemSelectedListener: AddListener<MapItem | undefined>;
  /** Told where the map has to go. */
  addLocationListener: AddListener<LocationEvent>;
}

export const MapContext = createContext<MapContextValue | undefined>(undefined);

export function useMapContext(): MapContextValue {
  const value = useContext(MapContext);
  if (!value) throw new Error('The state of the map can only be used inside a MapProvider');
  return value;
}
