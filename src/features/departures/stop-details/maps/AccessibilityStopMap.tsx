/*
 * Shows the quays of a stop on a map, with the chosen one drawn differently and described. Quays
 * and choice come from the shared context: pressing a marker stores its id there, and the
 * accessibility tab in the sheet then shows the same quay.
 */
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { Map } from '@/design-system/map/Map';
import { DefaultBottomSheetMapPadding } from '@/design-system/map/mapPadding';
import { ActiveQuayMarker, QuayMarker, toQuayMarkerProps, useQuayInfo } from '../../public/stopwise/views/quayMarkers';
import { ScoreInfoOnMap } from '../../public/stopwise/views/ScoreInfoOnMap';
import { useStopDetails } from '../StopDetailsContext';
import { regionAround } from './regionAround';

/** The quays of the stop with their scores. */
export function AccessibilityStopMap({ coordinate }: { coordinate: Coordinate }) {
  const { quays, activeQuay, setActiveQuayId } = useStopDetails();
  // Called without an active quay too, since a hook must run on every render.
  const { description } = useQuayInfo(activeQuay);
  // Comparing by reference works because the provider picks activeQuay out of this same array. It
  // keeps the chosen quay from being drawn twice.
  const otherQuays = quays.isSuccess ? quays.data.filter((quay) => quay !== activeQuay) : [];
  return (
    <View style={StyleSheet.absoluteFill} testID="accessibility-stop-map">
      <Map fitToRegion={regionAround(coordinate, 0.1)} mapPadding={DefaultBottomSheetMapPadding} minZoomLevel={1}>
        {otherQuays.map((quay) => (
          <QuayMarker key={quay.id} {...toQuayMarkerProps(quay)} onPress={() => setActiveQuayId(quay.id)} />
        ))}
        {activeQuay && (
          <ActiveQuayMarker
            key={activeQuay.id}
            {...toQuayMarkerProps(activeQuay)}
            name={activeQuay.name}
            description={description}
          />
        )}
      </Map>
      <ScoreInfoOnMap />
    </View>
  );
}
