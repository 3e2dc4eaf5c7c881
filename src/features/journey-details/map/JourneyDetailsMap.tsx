import { useDeferredValue, useEffect, useState } from 'react';
import { notEmpty } from '@/app/lists/lists';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { defaultArea } from '@/design-system/map/geo/Area';
import { Map } from '@/design-system/map/Map';
import { mapLegRouteToArea } from '../legs/legPoints';
import { useSelectedJourney } from '../selectedJourney';
import { JourneyDetailsMarkers } from './JourneyDetailsMarkers';
import { journeyMapPadding } from './journeyMapPadding';

/** Comes right after the sheet: whoever runs for the tram reads the times first. */
export function JourneyDetailsMap() {
  const isSheetDrawn = useDeferredValue(true, false);
  return isSheetDrawn && <RouteMap />;
}

function RouteMap() {
  const legs = useSelectedJourney()?.legs;
  const isOpening = useIsOpening();
  const areas = legs?.map(({ route }) => mapLegRouteToArea(route)).filter(notEmpty);
  const area = areas && (areas.length > 0 ? areas.reduce((all, next) => all.merge(next)) : defaultArea);
  return (
    <Map alwaysKeepFocused={isOpening} minZoomLevel={1} fitToRegion={area?.toRegion()} mapPadding={journeyMapPadding}>
      <JourneyDetailsMarkers legs={legs ?? []} />
    </Map>
  );
}

/** Until the screen counts as focused. A map waits for that by itself, but a journey is there to be seen at once. */
function useIsOpening(): boolean {
  const isFocused = useIsScreenInFront();
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    if (isFocused) setIsOpening(false);
  }, [isFocused]);
  return isOpening;
}
