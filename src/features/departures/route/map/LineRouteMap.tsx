/*
 * Draws a route on the map: its stops as markers, its path as a line, and any children, such as a
 * live vehicle. The visible region is computed from the stops, and the padding keeps it clear of
 * the bottom sheet and, when shown, of the score info at the top. The score info is laid over the
 * map as a sibling and is not part of the map's content.
 */
import type { PropsWithChildren } from 'react';
import type { Coordinate } from '@/app/travel-information/location';
import { DefaultBottomSheetHeightFraction } from '@/design-system/bottom-sheet/DefaultBottomSheetHeight';
import { Colors } from '@/design-system/colors/Colors';
import { Area } from '@/design-system/map/geo/Area';
import type { Region } from '@/design-system/map/geo/region';
import { Map } from '@/design-system/map/Map';
import { DefaultMapPadding } from '@/design-system/map/mapPadding';
import { MapPolyline } from '@/design-system/map/surface/MapPolyline';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { ScoreInfoOnMap, scoreInfoHeight } from '../../public/stopwise/views/ScoreInfoOnMap';
import type { LineRouteStop } from '../LineRouteStop';
import { LineRouteMarkers } from './LineRouteMarkers';

interface Props extends PropsWithChildren {
  lineRouteStops: LineRouteStop[];
  polylineCoordinates: Coordinate[];
  /**
   * An index into lineRouteStops; -1 or undefined means that no stop is the traveller's.
   */
  selectedMarkerIndex?: number;
  /** The part of the window that the route is kept out of. */
  bottomSheetHeightFraction?: number;
  /**
   * Decides two things together: whether the score info is drawn and whether room is kept for it.
   */
  showStopwiseModalButton: boolean;
}

export function LineRouteMap({
  lineRouteStops,
  polylineCoordinates,
  selectedMarkerIndex,
  bottomSheetHeightFraction = DefaultBottomSheetHeightFraction,
  showStopwiseModalButton,
  children,
}: Props) {
  // The sheet's share is a fraction of the window height: with 0.5 and a window of 800, 400 is
  // added to the default bottom padding. The top grows by the height of the score info only when
  // that is drawn.
  const padding = {
    ...DefaultMapPadding,
    top: DefaultMapPadding.top + (showStopwiseModalButton ? scoreInfoHeight : 0),
    bottom: DefaultMapPadding.bottom + bottomSheetHeightFraction * deviceDimensions().windowHeight,
  };
  return (
    <>
      <Map fitToRegion={regionOf(lineRouteStops)} mapPadding={padding} minZoomLevel={1}>
        {children}
        <LineRouteMarkers lineRouteStops={lineRouteStops} selectedMarkerIndex={selectedMarkerIndex} />
        <Polyline lineCoordinates={polylineCoordinates} lineColor={Colors.royalBlue} />
      </Map>
      {showStopwiseModalButton && <ScoreInfoOnMap />}
    </>
  );
}

/**
 * Starts with an area of just the first stop and widens it stop by stop. The first stop is needed
 * as a seed, so an empty list gives undefined and the map gets no region to fit. Points of the
 * polyline are not counted.
 */
function regionOf([first, ...others]: LineRouteStop[]): Region | undefined {
  if (!first) return undefined;
  return others.reduce((area, stop) => area.include(stop.coordinate), Area.fromCoordinate(first.coordinate)).toRegion();
}

interface PolylineProps {
  lineCoordinates: Coordinate[];
  lineColor?: string;
  lineWidth?: number;
}

function Polyline({ lineCoordinates, lineColor = Colors.bloodOrange, lineWidth = 4 }: PolylineProps) {
  // A trip without geography comes in as an empty list, and then no line is drawn at all.
  if (lineCoordinates.length === 0) return null;
  return (
    <MapPolyline coordinates={lineCoordinates} strokeColor={lineColor} strokeWidth={lineWidth} testID="polyline" />
  );
}
