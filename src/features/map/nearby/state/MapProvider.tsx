/*
 * Holds the tab, the area, the searched place and the single selection, and offers them through
 * the context. Its functions set the state and tell the listeners where the map has to go or what
 * is selected. The region that comes in through `setRegion` becomes the area for which the markers
 * are asked.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { AnalyticsService } from '@/app/analytics/AnalyticsService';
import { useService } from '@/app/registry/useService';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Area, defaultArea } from '@/design-system/map/geo/Area';
import type { LocationEvent, MapContextValue, MapTab } from './MapContext';
import { MapContext } from './MapContext';
import type { MapItem } from './MapItem';
import { coordinateOf, isMaasLocation, isServicePoint, isStop } from './MapItem';
import { reportMaasEvent } from './reportMaasEvent';
import { useListeners } from './useListeners';
import { useMarkerItems } from './useMarkerItems';

export function MapProvider({ initialTab, children }: PropsWithChildren<{ initialTab: MapTab }>) {
  const analytics = useService(AnalyticsService);
  const itemListeners = useListeners<MapItem | undefined>();
  const locationListeners = useListeners<LocationEvent>();
  const [activeTab, setActiveTab] = useState(initialTab);
  const [area, setArea] = useState(defaultArea);
  const [searchLocation, setSearchLocation] = useState<JourneyAdviceLocation>();
  const [selected, setSelected] = useState<MapItem>();
  // The selection goes along so that the selected item gets no ordinary marker as well.
  const markerItems = useMarkerItems(activeTab, area, selected);

  // The listeners that move the map are called before those of the selection. Choosing the
  // selected item again tells them all again.
  const setSelectedItem = (item: MapItem) => {
    setSelected(item);
    locationListeners.dispatch({ coordinate: coordinateOf(item), zoomIn: false });
    if (isMaasLocation(item)) reportMaasEvent(analytics, 'ShowDetails', item);
    itemListeners.dispatch(item);
  };

  const clearSelectedItem = () => {
    // Without a selection nobody is told, so the listeners get undefined only when there was
    // something to end.
    if (!selected) return;
    setSelected(undefined);
    itemListeners.dispatch(undefined);
  };

  const value: MapContextValue = {
    activeTab,
    setActiveTab(tab) {
      // Pressing the tab that is already active keeps the selection.
      if (tab !== activeTab) clearSelectedItem();
      setActiveTab(tab);
    },
    currentSearchLocation: searchLocation,
    setCurrentSearchLocation(location) {
      // The selection has to end first: its listeners hear undefined before the map is sent to the
      // new place.
      clearSelectedItem();
      setSearchLocation(location);
      locationListeners.dispatch({ coordinate: location.coordinate, zoomIn: true });
    },
    // This leaves the map where it is and keeps the selection.
    clearCurrentSearchLocation: () => setSearchLocation(undefined),
    ...markerItems,
    selectedStop: selected && isStop(selected) ? selected : undefined,
    selectedServicePoint: selected && isServicePoint(selected) ? selected : undefined,
    selectedMaasLocation: selected && isMaasLocation(selected) ? selected : undefined,
    setSelectedItem,
    clearSelectedItem,
    setRegion: (region) => setArea(Area.fromRegion(region)),
    addItemSelectedListener: itemListeners.add,
    addLocationListener: locationListeners.add,
  };
  return <MapContext value={value}>{children}</MapContext>;
}
