/*
 * Shows the quays in view on a map and opens a sheet for the one that is pressed. The map's region
 * sets the area, the area drives the query, and its answer becomes the markers. A search result
 * only moves the map; the region change that follows brings the quays of the new area.
 */
import { useRef, useState } from 'react';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Area, defaultArea } from '@/design-system/map/geo/Area';
import type { MapHandle } from '@/design-system/map/Map';
import { useAccessibilityProfile } from '@/features/departures/public/stopwise/profile/stopwiseSettings';
import type { Quay } from '@/features/departures/public/stopwise/quays/Quay';
import { useQuaysByAreaQuery } from '@/features/departures/public/stopwise/quays/quayQueries';
import { calculateRating } from '@/features/departures/public/stopwise/rating/calculateRating';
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
  const [selectedQuay, setSelectedQuay] = useSelectedQuay();
  // Until there is an answer the list is empty and the map stands without markers.
  const { data: quays = [] } = useQuaysByAreaQuery(area, { enabled: useIsScreenInFront() });
  const { description } = useQuayInfo(selectedQuay);

  // The selected quay is left out of the ordinary markers, or it would be drawn twice. Its own
  // marker and the sheet use the stored quay, so both stay when the map moves to an area whose
  // answer lacks it.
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
          .filter(({ id }) => id !== selectedQuay?.id)
          .map((quay) => (
            <SelectableQuayMarker key={quay.id} quay={quay} onSelect={setSelectedQuay} />
          ))}
      </CityMap>
      {selectedQuay && <QuayDetailsBottomSheet quay={selectedQuay} onClose={() => setSelectedQuay(undefined)} />}
    </>
  );
}

/** The selection outlasts the answer that it came with, so it is scored for the profile as that is now. */
function useSelectedQuay() {
  const profile = useAccessibilityProfile();
  const [quay, setQuay] = useState<Quay>();
  // The score is worked out on each draw, so a changed profile shows at once, while the stored
  // quay keeps the score it came with. Without a selection the first entry is undefined.
  return [quay && { ...quay, accessibilityRating: calculateRating(quay.accessibility, profile) }, setQuay] as const;
}

/**
 * The state setter passed as onSelect keeps its identity between draws, so the quay is the prop
 * that can differ.
 */
const SelectableQuayMarker = memoByValue(({ quay, onSelect }: { quay: Quay; onSelect(quay: Quay): void }) => (
  <QuayMarker {...toQuayMarkerProps(quay)} onPress={() => onSelect(quay)} />
));
