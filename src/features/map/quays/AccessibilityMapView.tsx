import { useRef, useState } from 'react';
import { useIsFocused } from '@/design-system/hooks/useIsFocused';
import { Area, defaultArea } from '@/design-system/map/geo/Area';
import type { MapHandle } from '@/design-system/map/Map';
import type { Quay } from '@/features/departures/public/stopwise/quays/Quay';
import { useQuaysByAreaQuery } from '@/features/departures/public/stopwise/quays/quayQueries';
import {
  ActiveQuayMarker,
  QuayMarker,
  toQuayMarkerProps,
  useQuayInfo,
} from '@/features/departures/public/stopwise/views/quayMarkers';
import { CityMap } from '../CityMap';
import { memoByValue } from '../memoByValue';
import { SearchView } from '../search/SearchView';
import { QuayDetailsBottomSheet } from './QuayDetailsBottomSheet';

/** The quays of the area, each with its score for the traveller's mobility aid. */
export function AccessibilityMapView() {
  const map = useRef<MapHandle>(null);
  const [area, setArea] = useState(defaultArea);
  const [pressedQuay, setPressedQuay] = useState<Quay>();
  const { data: quays = [] } = useQuaysByAreaQuery(area, { enabled: useIsFocused() });
  // A newer answer may have scored it for another profile.
  const selectedQuay = quays.find(({ id }) => id === pressedQuay?.id) ?? pressedQuay;
  const { description } = useQuayInfo(selectedQuay);

  return (
    <>
      <SearchView onResult={({ coordinate }) => map.current?.moveMapToLocation(coordinate, true)} />
      <CityMap ref={map} onRegionChangeComplete={(region) => setArea(Area.fromRegion(region))}>
        {selectedQuay && (
          <ActiveQuayMarker
            key={selectedQuay.id}
            {...toQuayMarkerProps(selectedQuay)}
            name={selectedQuay.name}
            description={description}
          />
        )}
        {quays
          .filter((quay) => quay !== selectedQuay)
          .map((quay) => (
            <SelectableQuayMarker key={quay.id} quay={quay} onSelect={setPressedQuay} />
          ))}
      </CityMap>
      {selectedQuay && <QuayDetailsBottomSheet quay={selectedQuay} onClose={() => setPressedQuay(undefined)} />}
    </>
  );
}

const SelectableQuayMarker = memoByValue(({ quay, onSelect }: { quay: Quay; onSelect(quay: Quay): void }) => (
  <QuayMarker {...toQuayMarkerProps(quay)} onPress={() => onSelect(quay)} />
));
