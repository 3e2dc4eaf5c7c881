/*
 * Draws the markers of the active tab, and one more for the selected item. The lists of the
 * context leave the selected item out, so it isn't drawn twice. A press on an ordinary marker
 * hands its item to `setSelectedItem`, after which the context offers it as the selected one.
 */
import { CurrentStopMarker, StopMarker } from '@/features/departures/public/stops/stopMarkers';
import { CurrentMaasMarker, MaasMarker } from '@/features/shared-mobility/public/map/MaasMarker';
import { memoByValue } from '../../memoByValue';
import { useMapContext } from '../state/MapContext';
import type { MapItem } from '../state/MapItem';
import { idOf, isMaasLocation, isServicePoint } from '../state/MapItem';
import { CurrentServicePointMarker, ServicePointMarker } from './ServicePointMarker';

export function NearbyMarkers() {
  const { activeTab, stops, maasLocations, servicePoints, setSelectedItem } = useMapContext();
  // The keys are the values of `MapTab`: a new tab needs its list here.
  const items = { publicTransport: stops, maas: maasLocations, servicePoints }[activeTab];
  return (
    <>
      <SelectedMarker />
      {items.map((item) => (
        <ItemMarker key={idOf(item)} item={item} onSelect={setSelectedItem} />
      ))}
    </>
  );
}

/** A phone's map draws a marker's picture once: each item gets a marker of its own. */
function SelectedMarker() {
  const { selectedStop, selectedMaasLocation, selectedServicePoint } = useMapContext();
  // All three come from the one selected item of the provider, so the others are empty when one is
  // set.
  if (selectedMaasLocation) return <CurrentMaasMarker maasLocation={selectedMaasLocation} />;
  if (selectedServicePoint) {
    return <CurrentServicePointMarker key={selectedServicePoint.id} servicePoint={selectedServicePoint} />;
  }
  if (!selectedStop) return null;
  const { stopCode, stopName, coordinate, stopCategories } = selectedStop;
  return <CurrentStopMarker key={stopCode} name={stopName} coordinate={coordinate} transportType={stopCategories[0]} />;
}

/**
 * A stop is what remains after the two checks. Another kind of `MapItem` needs its own check
 * before the last return.
 */
const ItemMarker = memoByValue(({ item, onSelect }: { item: MapItem; onSelect(item: MapItem): void }) => {
  const select = () => onSelect(item);
  if (isMaasLocation(item)) return <MaasMarker maasLocation={item} onPress={select} />;
  if (isServicePoint(item)) return <ServicePointMarker servicePoint={item} onPress={select} />;
  return (
    <StopMarker
      stopCode={item.stopCode}
      name={item.stopName}
      coordinate={item.coordinate}
      transportType={item.stopCategories[0] ?? 'Unknown'}
      onPressOverride={select}
    />
  );
});
