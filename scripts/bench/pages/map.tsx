import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { divIcon, type LatLngTuple, map as makeLeafletMap, marker } from 'leaflet';
import { useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { InjectionProvider } from '@/app/registry/useService';
import { queryClient } from '@/app/start/queryClient';
import { injector } from '@/app/start/singletons';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { defaultRegion } from '@/design-system/map/geo/region';
import { Map } from '@/design-system/map/Map';
import { Bubble } from '@/design-system/map/markers/Bubble';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import { registerRootView } from '@/platform/root-view/registerRootView';

// 500 stops spread over the city on the app's map, which shows a part of it, and at "/bare" the same pictures on the map library alone.

const { latitude, longitude } = defaultRegion;
const bubble = { icon: TransportTypeIcons.Tram, text: 'Tram', bubbleColor: Colors.squidInk };
const places =
  window.places ??
  Array.from(
    { length: 500 },
    (_, i): LatLngTuple => [
      latitude + ((i % 25) / 25 - 0.5) * 0.08,
      longitude + (Math.floor(i / 25) / 20 - 0.5) * 0.08,
    ],
  );

function AppMap() {
  return (
    <InjectionProvider value={injector}>
      <QueryClientProvider client={queryClient}>
        <SafeAreaProvider>
          <NavigationContainer>
            <Map alwaysKeepFocused fitToRegion={{ latitude, longitude, latitudeDelta: 0.03, longitudeDelta: 0.02 }}>
              {places.map(([north, east]) => (
                <BubbleMarker
                  key={`${north}/${east}`}
                  coordinate={{ latitude: north, longitude: east }}
                  testID="stop"
                  {...bubble}
                />
              ))}
            </Map>
          </NavigationContainer>
        </SafeAreaProvider>
      </QueryClientProvider>
    </InjectionProvider>
  );
}

const pictures = places.map(() => document.createElement('div'));

function BareMap() {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const map = makeLeafletMap(container.current!, { zoomControl: false, attributionControl: false, zoomSnap: 0 });
    map.setView([latitude, longitude], 13.7);
    for (const [i, place] of places.entries()) marker(place, { icon: divIcon({ html: pictures[i] }) }).addTo(map);
  }, []);
  return (
    <div ref={container} style={{ position: 'absolute', inset: 0 }}>
      {pictures.map((picture, i) =>
        createPortal(
          <div data-testid="stop" style={{ position: 'absolute', width: 'max-content' }}>
            <Bubble {...bubble} />
          </div>,
          picture,
          String(i),
        ),
      )}
    </div>
  );
}

declare global {
  interface Window {
    /** In place of the 500, where a benchmark has set them beforehand. */
    places?: LatLngTuple[];
  }
}

registerRootView('map', window.location.pathname === '/bare' ? BareMap : AppMap);
